import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {sameId} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {Text} from '#/ui-kit/Text';

import type {EventSession, Speaker} from '../types';
import {speakerIds} from './sessionPeople';

const SHOWN = 2;

type SpeakerPicturesProps = {session: EventSession; speakers: Speaker[]};

/** Small pictures of two speakers, preferring those who have one, and the number of the others. */
export const SpeakerPictures = ({session, speakers}: SpeakerPicturesProps) => {
  const all = speakerIds(session)
    .flatMap((id) => speakers.find(({participant_id}) => sameId(participant_id, id)) ?? [])
    .map(({image_URL = ''}) => image_URL)
    .sort((a, b) => b.length - a.length);
  if (!all.length) return null;
  return (
    <View style={styles.row}>
      {all.slice(0, SHOWN).map((address, i) => (
        <ContactAvatar
          key={i}
          address={address}
          placeholder={Icons.BlankProfile}
          size={15}
          style={i > 0 ? styles.second : styles.first}
        />
      ))}
      {all.length > SHOWN && (
        <View style={styles.badge}>
          <Text style={styles.more}>{`+${all.length - SHOWN}`}</Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginRight: 6},
  first: {zIndex: 1},
  second: {marginLeft: -6},
  badge: {
    width: 18,
    height: 18,
    marginLeft: -4,
    borderRadius: 9,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppConfig.colors.background,
  },
  more: {fontSize: 9, color: AppConfig.colors.secondaryText},
});
