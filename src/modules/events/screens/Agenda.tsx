import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {useTopBar} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {EventCalendar} from '../agenda/EventCalendar';
import {AgendaPage} from '../components/AgendaPage';
import {Selectors} from '../slice';

type AgendaProps = ScreenProps & {
  eventId: Id;
  /** The event's title. */
  title: string;
};

/** An event's sessions by day, hour and venue. */
export default function Agenda({componentId, eventId, title}: AgendaProps) {
  const sessions = useAppSelector(Selectors.sessions(eventId));
  const speakers = useAppSelector(Selectors.speakers(eventId));
  const venues = useAppSelector(Selectors.venuesOf(eventId));
  const locationId = useAppSelector(Selectors.event(eventId))?.loc_block_id ?? '';
  const [onlyFeatured, setOnlyFeatured] = useState(false);
  useTopBar(componentId, {
    rightButtons: sessions.length
      ? [
          // The same button in both states, as replacing it would lose the focus.
          iconButton('FeaturedFilterButton', 'Agenda.favourites', () => setOnlyFeatured(!onlyFeatured), {
            isOn: onlyFeatured,
            filled: !onlyFeatured,
          }),
        ]
      : [],
  });

  return (
    <AgendaPage
      read={Actions.fetchAllSessions(eventId)}
      readMore={[
        Actions.fetchSpeakers(eventId),
        Actions.fetchParticipantsList(eventId),
        Actions.fetchEventsVenues(locationId),
      ]}
      isEmpty={!sessions.length}
      emptyTitle={t('search.nothingFound')}
      emptySubtitle={t('events.empty.agendaSubtitle')}
      testID="Agenda"
    >
      <EventCalendar {...{sessions, venues, speakers, onlyFeatured, title, componentId}} />
    </AgendaPage>
  );
}
