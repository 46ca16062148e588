import {InlineNotificationItem} from '#/ui-kit/status/InlineNotificationItem';

import {doorFailure, withBoldName, withName} from './doorMessage';
import type {DoorNotice} from './useDoorNotices';

const MAX_NAMES = 3;

/** Says whose check-in, or its undo, has failed, and why. */
export const DoorFailure = ({notice: {key, people, close}}: {notice: DoorNotice}) => {
  const reason = doorFailure(people[0].failure);
  const names = people.map(({name}) => name).filter(Boolean);
  const more = people.length - MAX_NAMES;
  const shown = names.slice(0, MAX_NAMES).join(', ') + (more > 0 ? ` +${more}` : '');
  return (
    <InlineNotificationItem id={key} state="error" onClosePress={close}>
      {withBoldName(people.length > 1 ? withName(reason) : reason, shown)}
    </InlineNotificationItem>
  );
};
