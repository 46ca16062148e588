import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {idsOf} from '#/core/store/pagedList';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {LongList} from '#/ui-kit/lists/LongList';

import {Actions} from '../actions';
import {AgendaPage} from '../components/AgendaPage';
import {SpeakerRow} from '../components/SpeakerRow';
import {Selectors} from '../slice';
import type {Speaker} from '../types';

type SpeakersListProps = ScreenProps & {eventId: Id};

/** All speakers of an event. */
export default function SpeakersList({componentId, eventId}: SpeakersListProps) {
  const speakers = useAppSelector(Selectors.speakers(eventId));
  const open = (speakerData: Speaker) =>
    void NavigationService.pushScreen(componentId, 'events.SpeakerDetails', {
      passProps: {eventId, speakerData, title: t('events.screenTitles.speaker')},
    });
  return (
    <AgendaPage
      read={Actions.fetchSpeakers(eventId)}
      readMore={[Actions.fetchAllSessions(eventId)]}
      isEmpty={!speakers.length}
      emptyTitle={t('events.empty.speakerListTitle')}
      testID="SpeakersList"
    >
      <LongList
        ids={idsOf([...speakers].sort(byName), 'participant_id')}
        hasLines={false}
        renderRow={(id) => {
          const speaker = speakers.find(({participant_id}) => sameId(participant_id, id))!;
          return <SpeakerRow person={speaker} withJob onPress={() => open(speaker)} />;
        }}
      />
    </AgendaPage>
  );
}

/** Compares character codes, as the site does. */
const byName = ({display_name: a = ''}: Speaker, {display_name: b = ''}: Speaker) => (a < b ? -1 : a > b ? 1 : 0);
