import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/ContactAvatar';
import {contactName} from '#/ui-kit/contactName';
import {Text} from '#/ui-kit/Text';

import type {Participant} from '../types';

/** All that somebody does at an event: one role by name, or several, some of them empty. */
export const rolesOf = ({participant_role}: Participant): string =>
  [participant_role].flat().filter(Boolean).join(', ');

type PersonFaceProps = {participant: Participant; showsPicture: boolean; /** In place of the roles. */ note?: string};

/** Who takes part: picture, name and roles. */
export const PersonFace = ({participant, showsPicture, note}: PersonFaceProps) => {
  const {contact_id, contact_type, image_URL, display_name} = participant;
  const roles = rolesOf(participant);
  return (
    <>
      <ContactAvatar
        address={showsPicture ? image_URL : undefined}
        placeholder={contact_id ? QuilleryUtils.getContactImage(contact_type) : Icons.NotAssigned}
        size={50}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {contactName(display_name)}
        </Text>
        {note ? (
          <Text numberOfLines={1} style={[styles.role, styles.note]}>
            {note}
          </Text>
        ) : null}
        {roles && !note ? (
          <Text numberOfLines={1} style={styles.role}>
            {roles}
          </Text>
        ) : null}
      </View>
    </>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  texts: {flex: 1, minWidth: 0, marginLeft: 10},
  name: {fontSize: fonts.listItemName, lineHeight: 19, color: colors.title},
  role: {marginTop: 3, fontSize: fonts.listItemType, color: colors.subtitle},
  note: {color: colors.error},
});
