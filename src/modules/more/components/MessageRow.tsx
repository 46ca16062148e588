import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {NotificationRow} from '#/ui-kit/rows/NotificationRow';

import type {NotificationMessage} from '../types';

type MessageRowProps = {id: string; onPress: (message: NotificationMessage) => void};

/** A message and its sender. It is hidden until that contact is known, whose name is the subject of the sentence. */
export const MessageRow = ({id, onPress}: MessageRowProps) => {
  const message = useAppSelector(({more}) => more.notificationsById[id]);
  const sender = useAppSelector(ContactsSelectors.contact(message?.invoke_contact_id));
  const offset = useServerOffset();
  if (!message || !sender) return null;
  return (
    <NotificationRow
      id={message.id}
      name={sender.display_name ?? ''}
      avatarUrl={sender.image_URL}
      contactType={sender}
      entityId={message.entity_id}
      message={message.message}
      messageTitle={message.message_title}
      type={message.entity_table?.toLowerCase()}
      date={DateUtils.formatDateFromServer(message.send_date, 'L, LT', offset)}
      separator
      onPress={() => onPress(message)}
    />
  );
};
