import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {Icons} from '#/icons/Icons';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';
import {useTimeout} from '#/ui-kit/useTimeout';

import {checkInKey} from '../actions';
import {DoorFailure} from './DoorFailure';
import type {DoorNotice} from './useDoorNotices';

type CheckInNoticesProps = {
  notices: DoorNotice[];
  /** Whether there is nothing but the safe area below them. */
  isAtBottom: boolean;
};

/** Space below the last row, so that it can be scrolled out from under the notices. */
export const ROOM_FOR_NOTICES = 150;

/** The results of check-ins. They cover the end of the list, which doesn't move when they come and go. */
export const CheckInNotices = ({notices, isAtBottom}: CheckInNoticesProps) => {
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
            {notice.people[0].failure ? <DoorFailure notice={notice} /> : <Success notice={notice} />}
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
 * Notices disappear on their own. For a moment, nothing can be pressed where they were or where others have moved: a
 * tap meant for "Cancel" would check in the next person, or undo somebody else's check-in.
 */
const useShield = (keys: string[]) => {
  const heights = useRef(new Map<string, number>());
  const before = useRef(keys);
  const [shield, setShield] = useState<{bottom: number; height: number}>();
  const later = useTimeout();

  const onChange = useEffectEvent(() => {
    const previous = before.current;
    before.current = keys;
    const lastRemoved = previous.findLastIndex((key) => !keys.includes(key));
    if (lastRemoved < 0) return;
    const heightOf = (some: string[]) => some.reduce((sum, key) => sum + (heights.current.get(key) ?? 0), 0);
    setShield({
      bottom: heightOf(previous.slice(lastRemoved + 1)),
      height: heightOf(previous.slice(0, lastRemoved + 1)),
    });
    later(() => setShield(undefined), SHIELDED_FOR);
  });
  const shown = keys.join('|');
  useLayoutEffect(() => onChange(), [shown]);

  return {shield, measure: (key: string, height: number) => void heights.current.set(key, height)};
};

const SHOWN_FOR = 4000;

/** A person who was tapped. They are only shown as checked in once the site has confirmed it. */
const Success = ({notice}: {notice: DoorNotice}) => {
  const [{id, name, undo}] = notice.people;
  const isWaiting = useRequestStatus(checkInKey(id)) === 'inprogress';
  const close = useEffectEvent(notice.close);
  useEffect(() => {
    if (isWaiting) return;
    const timer = setTimeout(() => close(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return (
    <View style={styles.success} testID="notice">
      {isWaiting ? <ActivityIndicator size={22} /> : <Icons.StatusDone />}
      <AnnouncedText style={styles.text}>
        <Text style={styles.name}>{name}</Text>
        {!isWaiting && ` ${t('events.checkIn.modal.title')}`}
      </AnnouncedText>
      <Touchable
        onPress={() => {
          notice.close();
          undo?.();
        }}
        borderless
        hitSlop={{left: 10, right: 16}}
        style={styles.undo}
      >
        <Text style={styles.undoText}>{t('common.cancel')}</Text>
      </Touchable>
    </View>
  );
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
  text: {flex: 1, marginLeft: 12, paddingVertical: 4, fontSize: 15, color: colors.primaryText},
  name: {fontFamily: fonts.semiBold},
  undo: {height: 50, marginLeft: 12, justifyContent: 'center'},
  undoText: {fontSize: 14, color: colors.main},
});
