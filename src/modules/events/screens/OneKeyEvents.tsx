import {useTopBar} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';

import {EventsList} from '../components/EventsList';
import type {EventListKey} from '../types';

type OneKeyEventsProps = ScreenProps & {title: string; listKey: EventListKey};

/** One list of events on a page of its own, such as all past events of the user. */
export default function OneKeyEvents({componentId, title, listKey}: OneKeyEventsProps) {
  useTopBar(componentId, {title});
  return <EventsList componentId={componentId} listKey={listKey} />;
}
