/*
 * Shows a contact's quick buttons in a row that wraps if it is too narrow. Phone and e-mail appear
 * only if the contact has them, while calendar and more are there whenever the row isn't waiting.
 * All presses go to one callback, which gets the kind and, for phone and e-mail, the address with
 * its prefix already added.
 */
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {Icons, type IconComponent} from '#/icons/Icons';
import {ImageButton} from '#/ui-kit/buttons/ImageButton';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {linkKind} from './linkKinds';

export type HeaderButtonKind = 'phone' | 'email' | 'calendar' | 'more';

/** The contact's primary phone number and e-mail address. Each has a button, in the order of this record's keys. */
export type PrimaryData = {phone?: string; email?: string};

type HeaderButtonsRowProps = {
  data?: PrimaryData;
  /**
   * While true, an empty space takes the place of all the buttons.
   */
  isWaiting?: boolean;
  /**
   * The address is left out for 'calendar' and 'more'.
   */
  onImageButtonPress: (kind: HeaderButtonKind, address?: string) => void;
};

/**
 * Also decides which keys of the data get a button: those not in this record are ignored.
 */
const buttons: Record<'phone' | 'email', {icon: IconComponent; label: MessageKey}> = {
  phone: {icon: Icons.BorderPhone, label: 'userBioScreenTitle.phone'},
  email: {icon: Icons.BorderEmail, label: 'userBioScreenTitle.email'},
};

const getUrlPrefix = (kind: HeaderButtonKind) => linkKind(kind).prefix;

/** Quick buttons of a contact: call, write, calendar, more. */
export const HeaderButtonsRow = ({data = {}, isWaiting, onImageButtonPress}: HeaderButtonsRowProps) => {
  // Drops empty values as well, so {email: 'a@b', phone: ''} gives only the e-mail button.
  const kinds = (Object.keys(data) as (keyof PrimaryData)[]).filter((kind) => data[kind] && kind in buttons);
  const moreTitle = t('more.screenMore.screenTitle');
  // The space is 62 high: the 30 of the "more" button plus the row's padding of 16 above and
  // below. Change them together, or the content below moves when the buttons appear.
  if (isWaiting) {
    return (
      <View style={styles.wide}>
        <ListItemSeparator kind="long" />
        <View style={styles.room} />
      </View>
    );
  }
  return (
    <View style={styles.wide}>
      <ListItemSeparator kind="long" />
      <View style={styles.row}>
        {kinds.map((kind) => (
          <ImageButton
            key={kind}
            source={buttons[kind].icon}
            accessibilityLabel={`${t(buttons[kind].label)}: ${data[kind]}`}
            testID={`HeaderButtonsRow.${kind}`}
            hitSlop={8}
            onPress={() => onImageButtonPress(kind, getUrlPrefix(kind) + data[kind])}
          />
        ))}
        <ImageButton
          source={Icons.BorderCalendar}
          accessibilityLabel={t('tabs.calendar')}
          testID="HeaderButtonsRow.calendar"
          hitSlop={8}
          onPress={() => onImageButtonPress('calendar')}
        />
        <Touchable
          accessibilityLabel={moreTitle}
          testID="HeaderButtonsRow.more"
          hitSlop={8}
          style={styles.more}
          onPress={() => onImageButtonPress('more')}
        >
          <Text style={styles.moreTitle}>{moreTitle}</Text>
          <Icons.Dots stroke={AppConfig.colors.main} fill={AppConfig.colors.main} />
        </Touchable>
      </View>
    </View>
  );
};

// Lets other code that has the component build the same address that the buttons pass on.
HeaderButtonsRow.getUrlPrefix = getUrlPrefix;

/**
 * Must stay above the styles, which read it as soon as the module loads.
 */
const {colors} = AppConfig;

const styles = StyleSheet.create({
  wide: {alignSelf: 'stretch'},
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', padding: 16, gap: 32},
  room: {height: 62},
  more: {
    height: 30,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderWidth: 1.7,
    borderRadius: 4,
    borderColor: colors.main,
  },
  moreTitle: {fontSize: 16, color: colors.main},
});
