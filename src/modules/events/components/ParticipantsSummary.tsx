import {shallowEqual} from 'react-redux';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useHasExtension} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {MoreParticipantsRow} from '#/ui-kit/contact/MoreParticipantsRow';

import {useMaySeeParticipants} from '../permissions';
import {Selectors} from '../slice';

const FACES = 3;

/** The number of participants with the first pictures. A press opens the list. */
export const ParticipantsSummary = ({eventId, componentId}: {eventId: Id; componentId: PageId}) => {
  const maySeeAll = useMaySeeParticipants();
  const isRecent = useHasExtension('4.0');
  const count = useAppSelector(Selectors.participantCount(eventId));
  const pictures = useAppSelector(({events}) => {
    const {participantIds = [], participants = {}} = events.participantsByEventId[eventId] ?? {};
    return participantIds.slice(0, FACES).map((id) => participants[id]?.image_URL);
  }, shallowEqual);
  if (count < (maySeeAll ? 1 : 2)) return null;

  const open = () =>
    void (isRecent
      ? NavigationService.pushScreen(componentId, 'events.ParticipantList', {passProps: {eventId}})
      : NavigationService.pushScreen(componentId, 'global.UpdateExtension'));
  return (
    <MoreParticipantsRow
      ids={pictures.map((_, index) => index)}
      participants={Object.fromEntries(pictures.map((image_URL, index) => [index, {image_URL}]))}
      rowWithImage
      customCounter={count}
      count={count}
      text={t(count === 1 ? 'events.details.oneParticipant' : 'events.details.moreParticipants')}
      onRowPress={open}
      testID="EventDetails.participants"
    />
  );
};
