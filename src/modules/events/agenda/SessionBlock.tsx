import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {SessionStar} from '../components/SessionStar';
import type {EventSession, Speaker} from '../types';
import {SpeakerPictures} from './SpeakerPictures';
import {sessionTimes} from './venueClock';

type SessionBlockProps = {
  session: EventSession;
  top: number;
  height: number;
  /** Sessions that overlap share the venue's width: how many there are, and the position of this one. */
  overlapCount: number;
  place: number;
  /** The venue's colour. */
  colour?: string;
  venueName?: string;
  speakers: Speaker[];
  /** The event's title. */
  title: string;
  componentId: PageId;
};

/** A session in the timetable. The taller it is, the more it shows. Memoised, as there may be hundreds on a page. */
export const SessionBlock = memo(function SessionBlock(props: SessionBlockProps) {
  const {session, top, height, overlapCount, place, colour, venueName, speakers, title, componentId} = props;
  const across = {left: `${(place / overlapCount) * 100}%`, width: `${99.5 / overlapCount}%`} as const;
  const open = () =>
    void NavigationService.pushScreen(componentId, 'events.SessionDetails', {passProps: {title, session}});
  const times = sessionTimes(session);
  const isLow = height < 30;
  const hasTimes = height >= 40;
  // Next to others there is no room for pictures and a description, but the title may take several lines.
  const isNarrow = overlapCount > 1;
  const titleLines = isNarrow ? Math.max(Math.floor((height - 30) / TITLE_LINE), 1) : 1;
  const description = !isNarrow && height - AppConfig.events.agendaItemHeight >= 16 ? session.description : '';

  return (
    <View style={[styles.block, across, {top, height, borderLeftColor: colour}]} testID={`Session.${session.id}`}>
      <Touchable
        onPress={open}
        accessibilityLabel={[session.title || 'Event', times, venueName].filter(Boolean).join(', ')}
        style={[styles.texts, isNarrow && styles.narrowTexts]}
      >
        <Text numberOfLines={titleLines} style={[styles.title, isLow ? styles.raised : !hasTimes && styles.lowered]}>
          {session.title || 'Event'}
        </Text>
        {hasTimes && (
          <View style={styles.times}>
            {!isNarrow && <SpeakerPictures session={session} speakers={speakers} />}
            <Text numberOfLines={1} style={styles.time}>
              {times}
            </Text>
          </View>
        )}
        {description ? (
          <Text numberOfLines={Math.floor((height - 70) / DESCRIPTION_LINE)} style={styles.description}>
            {description}
          </Text>
        ) : null}
      </Touchable>
      <SessionStar
        session={session}
        colour={colour}
        size={STAR}
        style={[styles.star, height >= 60 && styles.starBelowTop, isLow && styles.starRaised]}
      />
    </View>
  );
});

const TITLE_LINE = 18;
const DESCRIPTION_LINE = 13;
const STAR = 25;

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    marginLeft: 2,
    flexDirection: 'row',
    borderLeftWidth: 3,
    backgroundColor: colors.background,
    boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.2)',
    overflow: 'hidden',
    // Browsers skip the layout of blocks that aren't visible.
    ...({contain: 'strict', contentVisibility: 'auto'} as object),
  },
  texts: {flex: 1, paddingHorizontal: 8, paddingTop: 4},
  narrowTexts: {paddingHorizontal: 4},
  title: {fontFamily: fonts.semiBold, fontSize: 13, lineHeight: TITLE_LINE, color: colors.title},
  raised: {marginTop: -2},
  lowered: {marginTop: 2},
  times: {flexDirection: 'row', alignItems: 'center', marginTop: 2},
  time: {flexShrink: 1, fontSize: 12, lineHeight: 16, color: colors.secondaryText},
  description: {marginTop: 8, fontSize: 11, lineHeight: DESCRIPTION_LINE, color: colors.secondaryText},
  star: {width: STAR, marginRight: 4},
  starBelowTop: {paddingTop: 4},
  starRaised: {marginTop: -4},
});
