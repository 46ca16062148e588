import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Button} from '#/ui-kit/buttons/Button';
import {Text} from '#/ui-kit/Text';
import {toCapitals} from '#/ui-kit/toCapitals';

type ListSectionHeaderProps = {
  title: string;
  /** Title of the button at the right, which is only shown if there is `onPress` as well. */
  butonTitle?: string;
  onPress?: () => void;
};

export const ListSectionHeader = ({title, butonTitle, onPress}: ListSectionHeaderProps) => (
  <View style={styles.band}>
    <Text accessibilityRole="header" style={styles.title}>
      {toCapitals(title)}
    </Text>
    {butonTitle && onPress ? (
      <Button
        title={butonTitle}
        accessibilityLabel={`${butonTitle}: ${title}`}
        titleStyle={styles.buttonTitle}
        style={styles.button}
        hitSlop={{top: 14, bottom: 14}}
        onPress={onPress}
      />
    ) : null}
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  band: {
    // The band's border covers the separator that the row above may end with.
    marginTop: -1,
    minHeight: 32,
    paddingLeft: 16,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.sectionBorder,
    backgroundColor: colors.sectionBackground,
  },
  title: {
    flexShrink: 1,
    marginRight: 16,
    fontFamily: fonts.semiBold,
    fontSize: 12,
    color: colors.sectionHeaderTitle,
  },
  button: {minHeight: 0, paddingHorizontal: 16, borderRadius: 0},
  buttonTitle: {fontSize: 12, color: colors.link},
});
