import {ScrollView, StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import type {ScreenProps} from '#/core/navigation/types';
import {Container} from '#/ui-kit/Container';
import {Text} from '#/ui-kit/Text';

/** The description of a smart group. */
export default function SmartDescriptionScreen({
  title,
  description,
}: ScreenProps & {title: string; description?: string}) {
  return (
    <Container safeArea testID="SmartGroupDescriptionScreen">
      <ScrollView contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
      </ScrollView>
    </Container>
  );
}

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {padding: 16},
  title: {fontFamily: fonts.semiBold, fontSize: 20, color: colors.title},
  description: {marginTop: 12, fontSize: 15, lineHeight: 21, color: colors.primaryText},
});
