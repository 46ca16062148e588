import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons, type IconComponent} from '#/icons/Icons';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type DetailRowProps = {
  /** Shown at the left. On a contact's page, only the first row of each list has one. */
  icon?: IconComponent;
  /** Without an icon: leave its space empty, so that the texts are aligned with those of the row above. */
  isIndented?: boolean;
  /** The first line, such as a phone number or an address. */
  children: ReactNode;
  /** The kind of entry, such as Home or Mobile. */
  subtitle?: string;
  isPrimary?: boolean;
  /** Small print under the row. */
  note?: string;
  /** Without it the row isn't pressable. */
  onPress?: () => void;
  label: string;
  onEditPress?: () => void;
  onMakePrimary?: () => void;
  showSeparator?: boolean;
  testID?: string;
  editTestID?: string;
  style?: StyleProp<ViewStyle>;
};

/** An entry on a contact's page: its value, its kind, and the links to change it. */
export const DetailRow = (props: DetailRowProps) => {
  const {icon: Icon, isIndented, children, subtitle, isPrimary, note, onPress, label} = props;
  const {onEditPress, onMakePrimary, showSeparator, testID, editTestID, style} = props;
  const indent = isIndented && !Icon && styles.indented;

  return (
    <View>
      <View style={styles.row}>
        <View style={styles.main}>
          <Touchable
            onPress={onPress}
            testID={testID}
            accessibilityRole="link"
            accessibilityLabel={isPrimary ? `${label}, ${t('linkRow.primaryLabel')}` : label}
            style={[styles.area, indent, style]}
          >
            <View style={styles.content}>
              {Icon && (
                <View style={styles.icon}>
                  <Icon width={24} height={24} />
                </View>
              )}
              <View style={styles.texts}>
                {children}
                {(subtitle || isPrimary) && (
                  <View style={styles.secondLine}>
                    {!!subtitle && (
                      <Text style={styles.subtitle} numberOfLines={1}>
                        {subtitle}
                      </Text>
                    )}
                    {isPrimary && (
                      <View style={styles.primary}>
                        <Icons.OvalPrimaryButton />
                        <Text style={styles.subtitle}>{t('linkRow.primaryLabel')}</Text>
                      </View>
                    )}
                  </View>
                )}
                {!!note && <Text style={styles.note}>{note}</Text>}
              </View>
            </View>
          </Touchable>
          {onMakePrimary && (
            <Touchable
              onPress={onMakePrimary}
              nextPressDelay={0}
              testID="makePrimaryButton"
              accessibilityLabel={`${t('linkRow.makePrimaryText')}: ${label}`}
              style={[styles.makePrimary, indent, style]}
            >
              <Text style={styles.link}>{t('linkRow.makePrimaryText')}</Text>
            </Touchable>
          )}
        </View>
        {onEditPress && (
          <Touchable
            onPress={onEditPress}
            testID={editTestID}
            accessibilityLabel={`${t('linkRow.edit')}: ${label}`}
            style={styles.edit}
          >
            <Text style={styles.link}>{t('linkRow.edit')}</Text>
          </Touchable>
        )}
      </View>
      {showSeparator && <ListItemSeparator kind="small" />}
    </View>
  );
};

const {colors} = AppConfig;
const ICON_ROOM = 40;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingLeft: 16},
  main: {flex: 1},
  area: {minHeight: 48, justifyContent: 'center', paddingVertical: 10},
  indented: {marginLeft: ICON_ROOM},
  content: {flexDirection: 'row', alignItems: 'flex-start'},
  icon: {width: ICON_ROOM},
  texts: {flex: 1, paddingRight: 16},
  secondLine: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 2},
  subtitle: {fontSize: 15, color: colors.secondaryText, marginRight: 12, flexShrink: 1},
  primary: {flexDirection: 'row', alignItems: 'center', gap: 6},
  note: {fontSize: 12, color: colors.secondaryText, marginTop: 4},
  makePrimary: {minHeight: 44, justifyContent: 'center', alignItems: 'flex-start', marginTop: -8},
  edit: {minWidth: 75, minHeight: 48, paddingRight: 16, alignItems: 'flex-end', justifyContent: 'center'},
  link: {fontSize: 12, color: colors.link},
});
