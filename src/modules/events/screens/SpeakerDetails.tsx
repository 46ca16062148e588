import {Fragment} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet, sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {Container} from '#/ui-kit/Container';
import {TitleDay} from '#/ui-kit/dates/TitleDay';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {sessionDay} from '../agenda/agendaDays';
import {listenerIds, speakerIds} from '../agenda/sessionPeople';
import {LongText} from '../components/LongText';
import {SessionStar} from '../components/SessionStar';
import {Selectors} from '../slice';
import type {EventSession, Speaker} from '../types';

type SpeakerDetailsProps = ScreenProps & {
  eventId: Id;
  speakerData: Speaker;
  /** Shows a participant instead of a speaker. */
  isParticipant?: boolean;
  /** For the top bar. */
  title: string;
};

/** A speaker or participant of an event, with their sessions. */
export default function SpeakerDetails({componentId, eventId, speakerData, isParticipant}: SpeakerDetailsProps) {
  const {participant_bio: biography, participant_id, contact_id} = speakerData;
  const sessions = useAppSelector(Selectors.sessions(eventId))
    .filter((session) =>
      isParticipant
        ? listenerIds(session).some((id) => sameId(id, contact_id))
        : speakerIds(session).some((id) => sameId(id, participant_id)),
    )
    .sort((a, b) => sessionDay(a).localeCompare(sessionDay(b)));
  return (
    <Container safeArea testID="SpeakerDetails">
      <NetworkActivityBar />
      <ScrollView>
        <SpeakerHeader componentId={componentId} speaker={speakerData} />
        {biography ? (
          <>
            <ListSpacer />
            <LongText text={biography} lines={4} shortLength={200} />
          </>
        ) : null}
        {sessions.length ? <ListSectionHeader title={t('events.speakerScreen.sessions')} /> : null}
        {sessions.map((session, i) => (
          <Fragment key={session.id}>
            {i > 0 && <ListItemSeparator />}
            <SessionRow componentId={componentId} session={session} />
          </Fragment>
        ))}
      </ScrollView>
    </Container>
  );
}

/** For users, the picture opens the contact's page, and the employer's name that of the organisation. */
const SpeakerHeader = ({componentId, speaker}: {componentId: PageId; speaker: Speaker}) => {
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  const {contact_id: contactId, current_employer: employer, current_employer_id: organizationId} = speaker;
  const openProfile = () =>
    void NavigationService.pushScreen(componentId, 'contacts.UserProfile', {passProps: {contactId, isSpeaker: true}});
  const openEmployer = () =>
    organizationId &&
    void NavigationService.pushScreen(componentId, 'contacts.Organization', {passProps: {organizationId}});
  return (
    <View style={styles.header}>
      <Touchable
        onPress={isLoggedIn && contactId ? openProfile : undefined}
        accessibilityLabel={speaker.display_name}
        style={[styles.picture, isLoggedIn && styles.ring]}
        testID="SpeakerDetails.picture"
      >
        <ContactAvatar address={speaker.image_URL} placeholder={Icons.BlankProfile} size={80} />
      </Touchable>
      <Text style={styles.name} accessibilityRole="header">
        {speaker.display_name}
      </Text>
      {speaker.job_title ? <Text style={styles.job}>{speaker.job_title}</Text> : null}
      {employer && isLoggedIn && isSet(organizationId) ? <TextLink title={employer} onPress={openEmployer} /> : null}
      {employer && !(isLoggedIn && isSet(organizationId)) ? <Text style={styles.job}>{employer}</Text> : null}
    </View>
  );
};

const SessionRow = ({componentId, session}: {componentId: PageId; session: EventSession}) => {
  const open = () =>
    void NavigationService.pushScreen(componentId, 'events.SessionDetails', {passProps: {title: '', session}});
  const times = [session.start_time_formatted, session.end_time_formatted].map((time) => time?.trim()).filter(Boolean);
  return (
    <View style={styles.session}>
      <Touchable onPress={open} style={styles.sessionTexts} testID={`SpeakerDetails.session.${session.id}`}>
        <TitleDay date={session.start_time} formatDateWithoutServerOffset />
        <View style={styles.fill}>
          <Text style={styles.sessionTitle}>{session.title}</Text>
          <Text style={styles.sessionTimes}>{times.join(' - ')}</Text>
        </View>
      </Touchable>
      <SessionStar session={session} style={styles.star} />
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  fill: {flex: 1},
  header: {padding: 16, alignItems: 'center', gap: 4},
  picture: {padding: 2, borderRadius: 44, marginBottom: 8},
  ring: {padding: 0, borderWidth: 2, borderColor: colors.link},
  name: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: 20, lineHeight: 26, color: colors.title},
  job: {textAlign: 'center', fontSize: 14, lineHeight: 20, color: colors.secondaryText},
  session: {flexDirection: 'row', alignItems: 'center', paddingRight: 12},
  sessionTexts: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingVertical: 8},
  sessionTitle: {fontSize: 15, lineHeight: 20, color: colors.title},
  sessionTimes: {fontSize: 14, lineHeight: 20, color: colors.secondaryText},
  star: {width: 32, height: 44, alignItems: 'center', justifyContent: 'center'},
});
