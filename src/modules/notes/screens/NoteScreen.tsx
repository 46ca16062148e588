import {ScrollView, StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useTopBar} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {Container} from '#/ui-kit/Container';
import {Text} from '#/ui-kit/Text';

/** The full text of a long note. */
export default function NoteScreen({componentId, title, noteText}: ScreenProps & {title: string; noteText: string}) {
  useTopBar(componentId, {title});
  return (
    <Container safeArea testID="NoteScreen">
      <ScrollView>
        <Text selectable style={styles.text}>
          {noteText}
        </Text>
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  text: {
    marginHorizontal: 16,
    marginVertical: 8,
    fontSize: 15,
    lineHeight: 20,
    color: AppConfig.colors.primaryText,
  },
});
