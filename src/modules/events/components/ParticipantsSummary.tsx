import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useRuns} from '#/core/store/rights';
import {useAppSelector} from '#/core/store/useAppSelector';
import {MoreParticipantsRow} from '#/ui-kit/MoreParticipantsRow';

import {useMaySeeParticipants} from '../rights';
import {countParticipants} from '../registrationState';
import type {Event} from '../types';

/** How many take part, with the first faces. It leads to the list. */
export const ParticipantsSummary = ({event, componentId}: {event: Event; componentId: PageId}) => {
  const maySeeAll = useMaySeeParticipants();
  const isFiltered = useAppSelector(({events}) => events.useParticipantFilter);
  const isRecent = useRuns('4.0');
  const count = countParticipants(event, isFiltered);
  if (count < (maySeeAll ? 1 : 2)) return null;

  const open = () =>
    void (isRecent
      ? NavigationService.pushScreen(componentId, 'events.ParticipantList', {passProps: {eventId: event.id}})
      : NavigationService.pushScreen(componentId, 'global.UpdateExtension'));
  return (
    <MoreParticipantsRow
      ids={event.participantIds}
      participants={event.participants}
      rowWithImage
      customCounter={count}
      count={count}
      text={t(count === 1 ? 'events.details.oneParticipant' : 'events.details.moreParticipants')}
      onRowPress={open}
      testID="EventDetails.participants"
    />
  );
};
