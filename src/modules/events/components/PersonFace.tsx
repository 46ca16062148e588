import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/ContactAvatar';
import {contactName} from '#/ui-kit/contactName';
import {Text} from '#/ui-kit/Text';

type PersonFaceProps = {
  /** Without it the place is nobody's. */
  contactId?: Id;
  contactType?: string;
  name?: string;
  picture?: string;
  /** One role by name, or several, some of them empty. */
  roles: string;
  /** In place of the roles. */
  problem?: string;
};

/** Who takes part: picture, name and roles. Plain values, so that it isn't drawn again when only a status changes. */
export const PersonFace = ({contactId, contactType, name, picture, roles, problem}: PersonFaceProps) => (
  <>
    <ContactAvatar
      address={picture}
      placeholder={contactId ? QuilleryUtils.getContactImage(contactType) : Icons.NotAssigned}
      size={50}
    />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {contactName(name)}
      </Text>
      {problem || roles ? (
        <Text numberOfLines={1} style={[styles.role, !!problem && styles.problem]}>
          {problem || roles}
        </Text>
      ) : null}
    </View>
  </>
);

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  texts: {flex: 1, minWidth: 0, marginLeft: 10},
  name: {fontSize: fonts.listItemName, lineHeight: 19, color: colors.title},
  role: {marginTop: 3, fontSize: fonts.listItemType, color: colors.subtitle},
  problem: {color: colors.error},
});
