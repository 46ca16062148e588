import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {InlineNotificationItem} from '#/ui-kit/InlineNotificationItem';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';
import {useLater} from '#/ui-kit/useLater';

import {doorFailure, doorFailureOf, withBoldName, withName} from './doorMessage';
import type {CheckInNotice} from './useCheckIns';

type CheckInNoticesProps = {
  notices: CheckInNotice[];
  /** Below them there is only the phone's own bar. */
  isAtBottom: boolean;
  onUndo: (notice: CheckInNotice) => void;
  onClose: (notice: CheckInNotice) => void;
};

/** The last row can be scrolled out from under so much. */
export const ROOM_FOR_NOTICES = 150;

/** How the check-ins went. They lie above the end of the list, which stays where it is when they come and go. */
export const CheckInNotices = ({notices, isAtBottom, onUndo, onClose}: CheckInNoticesProps) => {
  const insets = useSafeAreaInsets();
  const bottom = isAtBottom ? insets.bottom : 0;
  const {shield, measure} = useShield(notices.map(({key}) => key));
  return (
    <>
      <View style={[styles.notices, notices.length > 0 && {paddingBottom: bottom}]}>
        {notices.map((notice) => (
          <View
            key={notice.key}
            style={styles.notice}
            onLayout={({nativeEvent}) => measure(notice.key, nativeEvent.layout.height)}
          >
            {notice.failure ? (
              <InlineNotificationItem id={notice.key} state="error" onClosePress={() => onClose(notice)}>
                <Failure notice={notice} />
              </InlineNotificationItem>
            ) : (
              <Success notice={notice} onUndo={() => onUndo(notice)} />
            )}
          </View>
        ))}
      </View>
      {shield && (
        <View style={[styles.shield, shield, {bottom: shield.bottom + bottom}]} testID="CheckInNotices.shield" />
      )}
    </>
  );
};

const SHIELDED_FOR = 500;

/**
 * Where a notice stood, and where others have moved, nothing can be pressed for a moment: a second tap on "Cancel" would
 * land on the next person, or take back somebody else's check-in.
 */
const useShield = (keys: string[]) => {
  const heights = useRef(new Map<string, number>());
  const before = useRef(keys);
  const [shield, setShield] = useState<{bottom: number; height: number}>();
  const later = useLater();

  const onChange = useEffectEvent(() => {
    const stood = before.current;
    before.current = keys;
    const lowestGone = stood.findLastIndex((key) => !keys.includes(key));
    if (lowestGone < 0) return;
    const heightOf = (some: string[]) => some.reduce((sum, key) => sum + (heights.current.get(key) ?? 0), 0);
    setShield({bottom: heightOf(stood.slice(lowestGone + 1)), height: heightOf(stood.slice(0, lowestGone + 1))});
    later(() => setShield(undefined), SHIELDED_FOR);
  });
  const shown = keys.join('|');
  useLayoutEffect(() => onChange(), [shown]);

  return {shield, measure: (key: string, height: number) => void heights.current.set(key, height)};
};

const Success = ({notice, onUndo}: {notice: CheckInNotice; onUndo: () => void}) => (
  <View accessibilityRole="alert" aria-live="polite" style={styles.success}>
    <Icons.StatusDone />
    <Text style={styles.text}>
      <Text style={styles.name}>{notice.people[0].participant.display_name}</Text>
      {` ${t('events.checkIn.modal.title')}`}
    </Text>
    <Touchable onPress={onUndo} borderless hitSlop={{left: 10, right: 16}} style={styles.undo}>
      <Text style={styles.undoText}>{t('common.cancel')}</Text>
    </Touchable>
  </View>
);

const MOST_NAMES = 3;

const Failure = ({notice: {people, failure}}: {notice: CheckInNotice}) => {
  const names = people.map(({participant}) => participant.display_name ?? '').filter(Boolean);
  if (people.length < 2) return withBoldName(doorFailureOf(failure), names[0]);
  const more = people.length - MOST_NAMES;
  const shown = names.slice(0, MOST_NAMES).join(', ') + (more > 0 ? ` +${more}` : '');
  return withBoldName(`$$name$$: ${withName(doorFailure(failure))}`, shown);
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  notices: {position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: colors.background},
  notice: {borderTopWidth: 1, borderTopColor: colors.sectionBorder},
  shield: {position: 'absolute', left: 0, right: 0},
  success: {
    minHeight: 50,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.background,
  },
  text: {flex: 1, minWidth: 0, marginLeft: 12, paddingVertical: 4, fontSize: 15, color: colors.primaryText},
  name: {fontFamily: fonts.semiBold},
  undo: {height: 50, marginLeft: 12, justifyContent: 'center'},
  undoText: {fontSize: 14, color: colors.main},
});
