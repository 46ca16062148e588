import {PixelRatio, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import type {PageId} from '#/core/navigation/types';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {openContact} from '#/modules/contacts';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {contactName} from '#/ui-kit/contact/contactName';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {Selectors} from '../slice';
import type {Participant} from '../types';
import {PersonFace} from './PersonFace';

/** Fits a name of two lines and a role. With larger system fonts rows have to be measured. */
export const PARTICIPANT_ROW_HEIGHT = PixelRatio.getFontScale() > 1 ? undefined : 78;

type ParticipantRowProps = {
  id: string;
  eventId: Id;
  componentId: PageId;
  /** Called when the user wants to change the participant's status. */
  onStatusPress: (participant: Participant) => void;
};

/** A participant. Users can open the contact and see the status; visitors only see who it is. */
export const ParticipantRow = ({id, eventId, componentId, onStatusPress}: ParticipantRowProps) => {
  const participant: Participant = useAppSelector(Selectors.participant(eventId, id)) ?? {};
  const {contact_id: contactId, participant_status: status} = participant;
  const contact = useAppSelector(ContactsSelectors.contact(contactId));
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  const maySeePictures = usePermission('contact.access_uploaded_files');
  const mayEdit = usePermission('participant.edit.all');
  const name = contactName(participant.display_name);
  const {participant_role: roles = ''} = participant;
  const open = () => contactId && openContact(componentId, contactId, contact ?? participant);

  return (
    <View style={styles.row}>
      <Touchable
        onPress={isLoggedIn ? open : undefined}
        accessibilityLabel={[name, roles].filter(Boolean).join(', ')}
        style={styles.person}
        testID={`ParticipantRow.${id}`}
      >
        <PersonFace
          contactId={contactId}
          contactType={participant.contact_type}
          name={participant.display_name}
          picture={maySeePictures ? participant.image_URL : undefined}
          roles={roles}
        />
      </Touchable>
      {isLoggedIn && !!status && (
        <Touchable
          onPress={mayEdit ? () => onStatusPress(participant) : undefined}
          accessibilityLabel={`${name}: ${status}`}
          style={styles.status}
          testID={`ParticipantRow.${id}.status`}
        >
          {mayEdit && <Icons.EditBlue />}
          <Text numberOfLines={1} style={styles.statusText}>
            {status}
          </Text>
        </Touchable>
      )}
    </View>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  row: {height: PARTICIPANT_ROW_HEIGHT, flexDirection: 'row', alignItems: 'stretch'},
  person: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingVertical: 8},
  status: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 12, paddingRight: 16},
  statusText: {maxWidth: 80, fontSize: fonts.listItemType, color: colors.subtitle},
});
