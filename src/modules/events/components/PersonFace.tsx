import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {contactName} from '#/ui-kit/contact/contactName';
import {Text} from '#/ui-kit/Text';

type PersonFaceProps = {
  /** Missing if nobody is assigned. */
  contactId?: Id;
  contactType?: string;
  name?: string;
  picture?: string;
  /** Names of the roles, separated by commas. */
  roles: string;
  /** Shown instead of the roles. */
  problem?: string;
};

/** A participant's picture, name and roles. Takes plain values, so that a new status doesn't re-render it. */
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
  texts: {flex: 1, marginLeft: 10},
  name: {fontSize: fonts.listItemName, lineHeight: 19, color: colors.title},
  role: {marginTop: 3, fontSize: fonts.listItemType, color: colors.subtitle},
  problem: {color: colors.error},
});
