import {StyleSheet} from 'react-native';

import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {RoundButtonItem} from '#/ui-kit/buttons/RoundButtonItem';

import {ContactAvatar} from './ContactAvatar';

type ContactItemProps = {
  id?: Id;
  /** The contact's name. */
  title?: string;
  avatarUrl?: string;
  contactType?: string | AnyRecord;
  selected?: boolean;
  /** Removes the contact. If given, the chip can be pressed and shows a clear icon. */
  onPress?: (id: any) => void;
  testID?: string;
};

/** A contact chosen in a form, as a chip. */
export const ContactItem = (props: ContactItemProps) => {
  const {id, title, avatarUrl, contactType, selected, onPress, testID} = props;
  if (!title || !contactType) return null;
  return (
    <RoundButtonItem
      id={id}
      title={title}
      selected={selected}
      onPress={onPress}
      picture={
        <ContactAvatar
          address={avatarUrl}
          placeholder={QuilleryUtils.getContactImage(contactType)}
          size={24}
          style={styles.avatar}
        />
      }
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({avatar: {marginLeft: -8}});
