import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {catalogue} from '#/core/i18n/catalogue';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Container} from '#/ui-kit/Container';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {Text} from '#/ui-kit/Text';

import {listenerIds} from '../agenda/sessionPeople';
import {sessionTimes, venueTime} from '../agenda/venueClock';
import {LongText} from '../components/LongText';
import {SessionStar} from '../components/SessionStar';
import {SpeakerRow} from '../components/SpeakerRow';
import {Selectors} from '../slice';
import type {EventSession, Speaker} from '../types';

type SessionDetailsProps = ScreenProps & {
  /** The event's, for the top bar. */
  title: string;
  session: EventSession;
};

/** A session with its speakers and participants. */
export default function SessionDetails({componentId, session: opened}: SessionDetailsProps) {
  const {event_id: eventId = ''} = opened;
  const stored = useAppSelector(Selectors.sessions(eventId)).find(({id}) => sameId(id, opened.id));
  const session = stored ?? opened;
  const venue = useAppSelector(Selectors.venuesOf(eventId)).find(({id}) => sameId(id, session.venue_id));
  const allSpeakers = useAppSelector(Selectors.speakers(eventId));
  const allParticipants = Object.values(useAppSelector(Selectors.participants(eventId)) ?? {});
  const speakers = (session.speakers_names ?? []).flatMap(
    ({id}) => allSpeakers.find(({participant_id}) => sameId(participant_id, id)) ?? [],
  );
  const participants = listenerIds(session).flatMap(
    (id) => allParticipants.find(({contact_id}) => sameId(contact_id, id)) ?? [],
  );

  const openVenue = () =>
    venue && void NavigationService.pushScreen(componentId, 'events.VenueDetails', {passProps: {venue}});
  const openPerson = (speakerData: Speaker, isParticipant: boolean) =>
    void NavigationService.pushScreen(componentId, 'events.SpeakerDetails', {
      passProps: {
        eventId,
        speakerData,
        isParticipant,
        title: t(isParticipant ? 'events.screenTitles.participant' : 'events.screenTitles.speaker'),
      },
    });

  // "February 12" in American English. In most other languages, the day comes first.
  const day = venueTime(session.start_time, catalogue.locale === 'en' ? 'MMMM DD' : 'LL');

  return (
    <Container safeArea testID="SessionDetails">
      <NetworkActivityBar />
      <ScrollView>
        <View style={styles.header}>
          <Text style={styles.title} accessibilityRole="header">
            {session.title}
          </Text>
          <SessionStar session={session} />
        </View>
        <View style={styles.time}>
          <Icons.Clock />
          <Text style={styles.timeText}>{`${day}, ${sessionTimes(session)}`}</Text>
        </View>
        {session.venue_name ? (
          <>
            <ListItemSeparator />
            <View style={styles.venue}>
              <View style={[styles.dot, {backgroundColor: venue?.border_color}]} />
              {venue ? (
                <ArrowRow
                  title={session.venue_name}
                  titleStyle={styles.venueName}
                  onPress={openVenue}
                  style={styles.row}
                />
              ) : (
                <Text style={styles.venueName}>{session.venue_name}</Text>
              )}
            </View>
          </>
        ) : null}
        {session.description ? (
          <>
            <ListSectionHeader title={t('events.speakerScreen.description')} />
            <LongText text={session.description} lines={4} shortLength={200} />
          </>
        ) : null}
        {speakers.length ? <ListSectionHeader title={t('events.menu.speakers')} /> : null}
        {speakers.map((speaker, i) => (
          <SpeakerRow
            key={speaker.participant_id}
            person={speaker}
            withJob
            separator={i < speakers.length - 1}
            onPress={() => openPerson(speaker, false)}
          />
        ))}
        {participants.length ? <ListSectionHeader title={t('events.sessionDetails.participants')} /> : null}
        {participants.map((participant, i) => (
          <SpeakerRow
            key={participant.contact_id}
            person={participant}
            separator={i < participants.length - 1}
            onPress={() => openPerson(participant, true)}
          />
        ))}
      </ScrollView>
    </Container>
  );
}

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  header: {padding: 16, paddingBottom: 8, flexDirection: 'row', gap: 8},
  title: {flex: 1, fontFamily: fonts.semiBold, fontSize: 20, lineHeight: 26, color: colors.title},
  time: {paddingHorizontal: 16, paddingBottom: 12, flexDirection: 'row', alignItems: 'center', gap: 8},
  timeText: {flex: 1, fontSize: 15, color: colors.primaryText},
  venue: {minHeight: 48, paddingLeft: 16, flexDirection: 'row', alignItems: 'center', gap: 12},
  dot: {width: 8, height: 8, borderRadius: 4},
  row: {flex: 1, paddingLeft: 0},
  venueName: {fontSize: 15, color: colors.primaryText},
});
