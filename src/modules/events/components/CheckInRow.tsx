import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestError, useRequestStatus} from '#/core/store/useRequestStatus';
import {sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {contactName} from '#/ui-kit/contact/contactName';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {Touchable} from '#/ui-kit/Touchable';

import {checkInKey} from '../actions';
import {Selectors} from '../slice';
import {STATUS, type Participant} from '../types';
import {doorFailure, withName} from './doorMessage';
import {PARTICIPANT_ROW_HEIGHT} from './ParticipantRow';
import {PersonFace} from './PersonFace';

type CheckInRowProps = {id: string; eventId: Id; onPress: (id: string, participant: Participant) => void};

/** A person in the check-in list. A tap checks them in; the mark only shows what the site has confirmed. */
export const CheckInRow = ({id, eventId, onPress}: CheckInRowProps) => {
  const participant: Participant = useAppSelector(Selectors.participant(eventId, id)) ?? {};
  const status = useRequestStatus(checkInKey(id));
  const failure = useRequestError(checkInKey(id));
  const isThere = sameId(participant.participant_status_id, STATUS.attended);
  const isWaiting = status === 'inprogress';
  const name = contactName(participant.display_name);
  const {participant_role: roles = ''} = participant;
  const note = failure && !isThere ? withName(doorFailure(failure), name) : undefined;

  return (
    <Touchable
      onPress={() => onPress(id, participant)}
      disabled={isThere}
      nextPressDelay={0}
      accessibilityRole="checkbox"
      accessibilityLabel={[name, note ?? roles].filter(Boolean).join(', ')}
      aria-checked={isThere}
      aria-busy={isWaiting}
      style={[styles.row, isThere && !isWaiting && styles.done]}
      testID={`CheckInRow.${id}`}
    >
      <PersonFace
        contactId={participant.contact_id}
        contactType={participant.contact_type}
        name={participant.display_name}
        picture={participant.image_URL}
        roles={roles}
        problem={note}
      />
      <View style={styles.mark}>
        {isWaiting ? <ActivityIndicator size={22} /> : isThere ? <Icons.CheckIcon disabled /> : <EmptyMark />}
      </View>
    </Touchable>
  );
};

const EmptyMark = () => <View style={styles.circle} />;

const styles = StyleSheet.create({
  row: {
    height: PARTICIPANT_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  done: {opacity: 0.5},
  mark: {width: 24, height: 24, marginLeft: 16, alignItems: 'center', justifyContent: 'center'},
  circle: {width: 22, height: 22, borderRadius: 11, borderWidth: 1, borderColor: AppConfig.colors.border},
});
