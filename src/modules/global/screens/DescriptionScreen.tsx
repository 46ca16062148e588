import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '#/core/navigation/types';
import {PageView} from '#/platform/webView';
import {Container} from '#/ui-kit/Container';
import {TitleRow} from '#/ui-kit/TitleRow';

import {makeDescriptionPage} from '../components/descriptionPage';

type DescriptionScreenProps = ScreenProps & {
  /** For the top bar. */
  mainTitle?: string;
  title?: string;
  /** As the server writes it. */
  startDate?: string;
  /** These two are HTML of the site. */
  summary?: string;
  description?: string;
};

/** What a site tells about an event or another record, at length. */
export default function DescriptionScreen({title, startDate, summary, description}: DescriptionScreenProps) {
  return (
    <Container>
      <TitleRow title={title} startDate={startDate} />
      <View style={styles.page}>
        <PageView source={{html: makeDescriptionPage({summary, description})}} testID="global.description" />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({page: {flex: 1, marginHorizontal: 4}});
