import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {TitleDay} from '#/ui-kit/dates/TitleDay';
import {Text} from '#/ui-kit/Text';

type TitleRowProps = {
  title?: string;
  /** A date as the server sends it. Its day and month are shown before the title. */
  startDate?: string;
};

/** Title of a record's page. */
export const TitleRow = ({title, startDate}: TitleRowProps) => {
  if (!title) return null;
  return (
    <View style={styles.row}>
      {!!startDate && <TitleDay date={startDate} />}
      <Text style={styles.title} accessibilityRole="header" testID="TitleRow.title">
        {title}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12},
  title: {flex: 1, fontSize: 20, fontFamily: AppConfig.fonts.semiBold, color: AppConfig.colors.title},
});
