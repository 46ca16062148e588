/*
 * Turns a contact's data into a chip with an avatar, a name on one line and, where it can be taken
 * away, a clear mark. It keeps no state: a press hands the id back, and the parent has to drop the
 * contact from its own selection.
 */
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Chip} from '#/ui-kit/Chip';
import {ContactAvatar} from '#/ui-kit/ContactAvatar';
import {Text} from '#/ui-kit/Text';

export type ContactItemProps = {
  /**
   * Handed back to onPress and not shown, so a contact without one still gets its chip.
   */
  id?: Id;
  /** The contact's name. */
  title?: string;
  avatarUrl?: string;
  /**
   * Picks the placeholder picture for the avatar.
   */
  contactType?: string | AnyRecord;
  selected?: boolean;
  /** Takes the contact away: with it the chip shows a clear mark and is pressable. */
  onPress?: (id: any) => void;
  testID?: string;
};

/** A contact chosen in a form, as a chip. */
export const ContactItem = (props: ContactItemProps) => {
  const {id, title, avatarUrl, contactType, selected, onPress, testID} = props;
  // Both are needed: a contact with a missing or empty name or type draws nothing at all.
  if (!title || !contactType) return null;
  // A missing onPress is passed on as undefined instead of being wrapped, so the chip gets no
  // handler that would do nothing.
  return (
    <Chip
      selected={selected}
      accessibilityLabel={`${t('common.clear')}: ${title}`}
      onPress={onPress && (() => onPress(id))}
      testID={testID}
    >
      <ContactAvatar
        address={avatarUrl}
        placeholder={QuilleryUtils.getContactImage(contactType)}
        size={24}
        style={styles.avatar}
      />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {onPress ? <Icons.ClearGray /> : null}
    </Chip>
  );
};

/**
 * The limit of 140 points makes a long name end early instead of stretching the chip.
 */
const styles = StyleSheet.create({
  avatar: {marginLeft: -8},
  title: {maxWidth: 140, marginHorizontal: 8, fontSize: 14, color: AppConfig.colors.primaryText},
});
