import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import type {PageId} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {useWindowSize} from '#/platform/device';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {ContactAvatar} from './ContactAvatar';

type Participant = {contact_id?: Id; image_URL?: string};

export type MoreParticipantsRowProps = {
  ids?: Id[];
  participants?: Record<string, Participant | undefined>;
  text?: string;
  /** Show the groups icon and a counter before the text. */
  rowWithImage?: boolean;
  /** Shown in the counter instead of the number of `ids`. */
  customCounter?: string | number;
  /** Size of the whole group, if `ids` contains only a part of it. */
  count?: number | string;
  componentId?: PageId;
  onRowPress?: (componentId: PageId | undefined, ids: Id[]) => void;
  testID?: string;
};

/** A group of contacts in one row: a text, the first photos, and the number of further contacts. */
export const MoreParticipantsRow = (props: MoreParticipantsRowProps) => {
  const {ids = [], participants = {}, text = '', rowWithImage, count, componentId, onRowPress, testID} = props;
  const counter = props.customCounter || ids.length;
  const total = Number(count) > 0 ? Number(count) : ids.length;
  /** With more photos, a small phone has no room for the text. */
  const shown = useWindowSize().width < 360 ? 2 : 3;
  const more = total - shown;

  return (
    <Touchable
      onPress={() => onRowPress?.(componentId, ids)}
      testID={testID}
      accessibilityLabel={`${text} ${rowWithImage ? counter : total}`}
      style={styles.row}
    >
      {rowWithImage && (
        <>
          <Icons.Groups stroke="#8A96A0" hideRect />
          <Text numberOfLines={2} style={styles.counter}>
            {counter}
          </Text>
        </>
      )}
      {!!text && (
        <Text style={[styles.text, rowWithImage && styles.afterCounter]} numberOfLines={1}>
          {text}
        </Text>
      )}
      <View style={styles.faces}>
        {ids.slice(0, shown).map((id) => {
          const participant = participants[id];
          return (
            participant && (
              <View key={id} style={styles.face}>
                <ContactAvatar address={participant.image_URL} placeholder={Icons.BlankProfile} size={44} />
              </View>
            )
          );
        })}
        {more > 0 && (
          <View style={styles.more}>
            <Text style={styles.moreText}>+{more}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
};

const {colors} = AppConfig;

const styles = StyleSheet.create({
  row: {height: 64, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  counter: {flexShrink: 1, marginLeft: 12, fontSize: 15, color: colors.primaryText},
  text: {flex: 1, marginRight: 8, fontSize: 15, color: colors.primaryText},
  afterCounter: {marginLeft: 4},
  faces: {flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', paddingLeft: 8},
  face: {
    width: 48,
    height: 48,
    marginLeft: -8,
    borderRadius: 24,
    borderWidth: 2,
    borderColor: '#ffffff',
    backgroundColor: '#ffffff',
  },
  more: {
    minWidth: 44,
    height: 44,
    marginLeft: -8,
    paddingHorizontal: 8,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primaryButtonBackground,
  },
  moreText: {fontSize: 15, color: '#ffffff'},
});
