import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {ConfiguredList, type ConfiguredRow, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {PagePlaceholder} from '#/ui-kit/status/PagePlaceholder';
import {useFetchState} from '#/ui-kit/status/useFetchState';
import {WebImage} from '#/ui-kit/WebImage';

import {Actions} from '../actions';
import {addressOf, EventAddressRow} from '../components/EventAddressRow';
import {useMaySeeFiles} from '../permissions';
import {Selectors} from '../slice';
import type {Event, Ticket} from '../types';

type ParticipantTicketProps = ScreenProps & {currentEventId: Id};

/** The user's ticket: the QR code for the check-in, and its details. */
export default function ParticipantTicket({currentEventId: eventId}: ParticipantTicketProps) {
  const ticket = useAppSelector(Selectors.ticket(eventId));
  const event = useAppSelector(Selectors.event(eventId));
  const defaultRole = useAppSelector(({events}) => events.participantRolesByValue[event?.default_role_id ?? '']?.label);
  const maySeeCode = useMaySeeFiles();

  if (!ticket) return <NoTicket eventId={eventId} />;
  const table = rowsOf(ticket, {event, defaultRole, maySeeCode});
  return (
    <Container testID="ParticipantTicket" safeArea>
      <NetworkActivityBar />
      <ConfiguredList rows={withoutIdleGaps(AppConfig.events.ticketScreen, table)} table={table} />
    </Container>
  );
}

/** The ticket is fetched with the event, so retrying fetches the event. */
const NoTicket = ({eventId}: {eventId: Id}) => {
  const request = useFetchState(Actions.fetchOneRequest(eventId));
  const title = t('contacts.userProfile.noDataTitle');
  return (
    <PagePlaceholder
      request={{...request, hasFailed: false}}
      empty={<EmptyScreenState svg="noEvents" title={title} onRetryPress={request.refetch} />}
    />
  );
};

type Surroundings = {event?: Event; defaultRole?: string; maySeeCode: boolean};

const rowsOf = (ticket: Ticket, {event, defaultRole, maySeeCode}: Surroundings): RowTable => {
  const code = maySeeCode && (ticket.qr_code_picture ?? ticket.qr_code_link);
  const role = ticket.participant_role_name || defaultRole;
  const row = (title: MessageKey, text?: string) => <TwoColumnsRow title={t(title)} text={text} />;
  return {
    title: () =>
      ticket.event_name ? <TitleRow title={ticket.event_name} startDate={ticket.event_start_date} /> : null,
    time: () =>
      ticket.event_start_date ? (
        <TimeRow
          startDate={ticket.event_start_date}
          endDate={ticket.event_end_date}
          containerStyle={styles.besideMargin}
        />
      ) : null,
    address: () => (event && addressOf(event) ? <EventAddressRow event={event} /> : null),
    sectionHeader: ({title}) => (code ? <ListSectionHeader title={t(title as MessageKey)} /> : null),
    'qr-code': () =>
      code ? (
        <View style={styles.code}>
          <WebImage
            source={{uri: code}}
            imageStyle={styles.picture}
            accessibilityLabel={t('events.ticket.yourCode')}
            testID="ParticipantTicket.code"
          />
        </View>
      ) : null,
    name: () => row('events.ticket.name', ticket.participant_contact_display_name),
    role: () => (role ? row('events.ticket.role', role) : null),
    status: () => row('events.ticket.status', ticket.participant_status_name),
    fee: () => row('events.ticket.fee', ticket.participant_fee_amount_currency || t('events.ticket.free')),
  };
};

/** Removes rows that show nothing, and spacers that would then follow another one. */
const withoutIdleGaps = (rows: ConfiguredRow[], table: RowTable) => {
  let isGapDue = true;
  return rows.filter((row) => {
    if (row.type !== 'spacer') {
      const isShown = table[row.type]?.(row) !== null;
      isGapDue ||= isShown;
      return isShown;
    }
    const isShown = isGapDue;
    isGapDue = false;
    return isShown;
  });
};

const styles = StyleSheet.create({
  besideMargin: {paddingHorizontal: 16, paddingVertical: 4},
  code: {alignItems: 'center', paddingVertical: 40},
  picture: {width: 250, height: 250},
});
