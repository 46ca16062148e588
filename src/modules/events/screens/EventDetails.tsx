import {useEffect, useState} from 'react';
import {useDispatch, useStore} from 'react-redux';

import {QuilApiError} from '#/core/api/RestApi';
import {siteMessage} from '#/core/api/siteMessage';
import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {usePageClosed, useScreenAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useHasLost, useRequestError, useRequestStatus} from '#/core/store/useRequestStatus';
import {isSet, sameId, type Id} from '#/core/utils/values';
import {LinkRow} from '#/ui-kit/contact/LinkRow';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {pendingRow, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {useRecord} from '#/ui-kit/record/useRecord';
import {DescRow} from '#/ui-kit/rows/DescRow';
import {MapRow} from '#/ui-kit/rows/MapRow';
import {ShareRow} from '#/ui-kit/rows/ShareRow';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {NO_EVENT} from '../api';
import {AgendaMenu} from '../components/AgendaMenu';
import {addressOf, EventAddressRow} from '../components/EventAddressRow';
import {ParticipantsSummary} from '../components/ParticipantsSummary';
import {RegisterContactRow, RegisterRow} from '../components/RegisterRow';
import {useMaySeeParticipants, useMaySeeTicket, useMayViewAgenda} from '../permissions';
import {Selectors} from '../slice';
import type {Event} from '../types';

/** An event's page: time, place, fees, participants and registration. */
export default function EventDetails(props: ScreenProps & {eventId: Id}) {
  const {componentId, eventId} = props;
  const dispatch = useDispatch();
  const {getState} = useStore<RootState>();
  const stored = useAppSelector(Selectors.event(eventId));
  const hasTicket = useAppSelector((state) => Boolean(Selectors.ticket(eventId)(state)));
  const priceFields = useAppSelector(Selectors.priceFields(eventId));
  const hasParticipants = useAppSelector((state) => Selectors.participantCount(eventId)(state) > 0);
  const mayViewAgenda = useMayViewAgenda();
  const isAgendaKnown = useAppSelector(({events}) => Object.hasOwn(events.showAgenda, eventId));
  const hasAgenda = useAppSelector(Selectors.showsAgenda(eventId)) && mayViewAgenda;
  const maySeeParticipants = useMaySeeParticipants();
  const maySeeTicket = useMaySeeTicket();

  const page = useRecord({
    ...props,
    stored,
    read: () => Actions.fetchOneRequest(eventId),
    readMore: () => {
      dispatch(Actions.fetchEventsDependencies());
      dispatch(Actions.fetchPriceSetsByEventId(eventId));
      if (mayViewAgenda) dispatch(Actions.fetchAgendaConfig(eventId));
    },
  });
  const agendaRequest = Actions.fetchAgendaConfig(eventId);
  const participantsRequest = Actions.fetchParticipantsByEvent(eventId, 'participant');
  const isAgendaPending = useIsPending(agendaRequest) && mayViewAgenda && !isAgendaKnown;
  const areParticipantsPending = useIsPending(participantsRequest) && maySeeParticipants && !hasParticipants;
  // Without them there is no way to the check-in, and the event seems to have no agenda and no fees.
  const lacksPart = useHasLost(agendaRequest, participantsRequest, Actions.fetchPriceSetsByEventId(eventId));
  const failure = useRequestError(Actions.fetchOneRequest(eventId));
  // An event that the site no longer has is removed from the state, but the page still remembers it.
  const isGone = !stored && page.hasFailed;

  useScreenAppear(componentId, () => void dispatch(Actions.setCurrentEventId(eventId)));
  usePageClosed(() => {
    if (sameId(getState().events.currentEventId, eventId)) dispatch(Actions.setCurrentEventId(''));
  });

  const ticketButton = iconButton(
    'TicketButton',
    'EventDetails.ticketButton',
    () =>
      void NavigationService.pushScreen(componentId, 'events.ParticipantTicket', {
        passProps: {currentEventId: eventId},
      }),
  );
  useTopBar(componentId, {
    rightButtons: hasTicket && maySeeTicket ? [ticketButton] : [],
  });

  const openDescription = ({title, start_date, summary, event_description}: Event) =>
    void NavigationService.pushScreen(componentId, 'global.DescriptionScreen', {
      passProps: {
        mainTitle: t('events.details.descrTitle'),
        title,
        startDate: start_date,
        summary,
        description: event_description,
      },
    });

  const table = (event: Event): RowTable => ({
    title: () => <TitleRow title={event.title} startDate={event.start_date} />,
    time: () => <TimeRow startDate={event.start_date} endDate={event.end_date} containerStyle={inset} />,
    address: () => <EventAddressRow event={event} />,
    register: () => (
      <RegisterRow event={event} componentId={componentId} isKnown={!page.isFetching && !page.hasFailed} />
    ),
    registerContact: () => <RegisterContactRow event={event} componentId={componentId} />,
    priceset: () => {
      const prices = priceFields?.[0]?.items?.map(({amount_currency}) => amount_currency);
      // Reserves the row of an event with fees until the prices are fetched.
      return prices?.length || (!priceFields && isSet(event.is_monetary)) ? (
        <TwoColumnsRow title={t('events.register.eventFee')} text={prices?.join(' / ')} />
      ) : null;
    },
    summary: () => (
      <DescRow summary={event.summary} description={event.event_description} onPress={() => openDescription(event)} />
    ),
    detailsMenu: () =>
      hasAgenda ? (
        <>
          <ListSectionHeader title={t('events.menu.agenda')} />
          <AgendaMenu componentId={componentId} eventId={event.id} locationId={event.loc_block_id ?? ''} />
        </>
      ) : (
        isAgendaPending && pendingRow
      ),
    sectionHeader: ({title}) => {
      if (areParticipantsPending) return pendingRow;
      return maySeeParticipants && hasParticipants ? (
        <ListSectionHeader title={t(title as MessageKey)} />
      ) : (
        <ListSpacer />
      );
    },
    participants: () => <ParticipantsSummary eventId={eventId} componentId={componentId} />,
    ...contactRows(event),
    'attached-files': () => {
      const files = event['api.Attachment.get']?.values ?? [];
      return files.map(({name, url}, index) => (
        <LinkRow key={url} type="file" title={name} url={url} displayIcon={index === 0} />
      ));
    },
    share: () =>
      isSet(event.is_share) && (
        <>
          <ListSpacer />
          <ShareRow message={event.title || t('events.details.shareMessageDefault')} url={event.url} />
        </>
      ),
    map: () => isSet(event.is_map) && <EventMap event={event} componentId={componentId} />,
  });

  return (
    <RecordPage
      page={{...page, record: isGone ? undefined : page.record, hasFailed: page.hasFailed || lacksPart}}
      rows={AppConfig.events.detailsList}
      table={table}
      failureSvg="noEvents"
      failureTitle={t('contacts.userProfile.noDataTitle')}
      failureText={whyMissing(failure)}
      testID="EventDetails"
    />
  );
}

const MAX_WAIT_MS = 3000;

/** Whether a request hasn't ended yet; false after 3 seconds, so that the rest of the page doesn't wait longer. */
const useIsPending = (request: TrackedAction) => {
  const status = useRequestStatus(request);
  const [isWaiting, setIsWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isWaiting && status !== 'success' && status !== 'failed';
};

/** The reason for an empty page. A site that can't be reached may still have the event. */
const whyMissing = (failure: unknown) =>
  failure instanceof QuilApiError && failure.message !== NO_EVENT ? siteMessage(failure) : t('events.details.noEvent');

const inset = {paddingHorizontal: 16, paddingVertical: 4};

/** The event's phone numbers and email addresses. */
const contactRows = (event: Event): RowTable => ({
  'phone-1': () => phoneRow(event['loc_block_id.phone_id.phone'], event['loc_block_id.phone_id.phone_type_id.label']),
  'phone-2': () =>
    phoneRow(event['loc_block_id.phone_2_id.phone'], event['loc_block_id.phone_2_id.phone_type_id.label']),
  'email-1': () => emailRow(event['loc_block_id.email_id.email']),
  'email-2': () => emailRow(event['loc_block_id.email_2_id.email']),
});

const phoneRow = (number?: string, kind?: string) => (
  <LinkRow type="phone" title={number} url={number} subtitle={kind} displayIcon />
);
const emailRow = (address?: string) => <LinkRow type="email" title={address} url={address} displayIcon />;

const EventMap = ({event, componentId}: {event: Event; componentId: string}) => {
  const place = {
    latitude: event['loc_block_id.address_id.geo_code_1'],
    longitude: event['loc_block_id.address_id.geo_code_2'],
  };
  if (!MapRow.checkProps(place)) return null;
  return (
    <>
      <ListSpacer />
      <MapRow
        {...place}
        title={t('events.details.mapTitle')}
        address={addressOf(event)}
        onPress={() =>
          void NavigationService.pushScreen(componentId, 'global.FullscreenMap', {
            passProps: {
              ...place,
              markerTitle: event.title,
              markerDescription: event['loc_block_id.address_id.street_address'],
            },
          })
        }
        testID="EventDetails.map"
      />
    </>
  );
};
