import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import type {ScreenProps} from '#/core/navigation/types';
import {siteHost} from '#/core/utils/siteHost';
import {WebPage} from '#/platform/webView';
import {Container} from '#/ui-kit/Container';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import {Text} from '#/ui-kit/Text';

import {makeDescriptionPage} from '../components/descriptionPage';

type DescriptionScreenProps = ScreenProps & {
  /** For the top bar. */
  mainTitle?: string;
  title?: string;
  /** In the server's format. */
  startDate?: string;
  /** Both are HTML from the site. */
  summary?: string;
  description?: string;
};

/** The full description of an event or another record. */
export default function DescriptionScreen(props: DescriptionScreenProps) {
  const {mainTitle, title, startDate, summary, description} = props;
  const [host, setHost] = useState('');
  return (
    <Container>
      <TitleRow title={title} startDate={startDate} />
      {/* After a followed link, the page may belong to another site. */}
      {host ? <Text style={styles.host}>{host}</Text> : null}
      <View style={styles.page}>
        <WebPage
          title={mainTitle}
          source={{html: makeDescriptionPage({summary, description})}}
          onNavigate={(address) => setHost(siteHost(address))}
          testID="global.description"
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  host: {paddingHorizontal: 16, paddingBottom: 8, color: AppConfig.colors.subtitle},
  page: {flex: 1, marginHorizontal: 4},
});
