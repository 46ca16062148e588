import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type NotificationRowProps = {
  id?: Id;
  /** Name of the contact who acted. */
  name?: string;
  avatarUrl?: string;
  /** The contact's type or the contact itself, which determines the placeholder picture. */
  contactType?: string | AnyRecord;
  messageTitle?: string;
  /** The server's sentence, which is always English: "%display_name has edited case." */
  message?: string;
  /** Kind of record: `activity`, `case` or `participant`. */
  type?: string;
  /** Already formatted. */
  date?: string;
  separator?: boolean;
  /** Without it the row isn't pressable. */
  onPress?: (id: any, row: AnyRecord) => void;
  testID?: string;
  /** All other props are passed to `onPress` as part of `row`. */
  [data: string]: unknown;
};

const sentences: Record<string, MessageKey> = {
  '%display_name has created case.': 'notificationsRow.message.userCreatedCase',
  '%display_name has edited case.': 'notificationsRow.message.userEditedCase',
  '%display_name has deleted case.': 'notificationsRow.message.userDeletedCase',
  '%display_name has created participant.': 'notificationsRow.message.userCreatedParticipant',
  '%display_name has edited participant.': 'notificationsRow.message.userEditedParticipant',
  '%display_name has deleted participant.': 'notificationsRow.message.userDeletedParticipant',
  '%display_name has created relationship.': 'notificationsRow.message.userCreatedRelationship',
  '%display_name has edited relationship.': 'notificationsRow.message.userEditedRelationship',
  '%display_name has deleted activity.': 'notificationsRow.message.userDeletedActivity',
  '%display_name has edited activity.': 'notificationsRow.message.userEditedActivity',
  '%display_name has created activity.': 'notificationsRow.message.userCreatedActivity',
};

/** Returns the server's sentence in the user's language, or an empty text if the app doesn't know it. */
const translate = (message = '', name = '') =>
  Object.hasOwn(sentences, message) ? t(sentences[message]).replace('%display_name', () => name) : '';

const Badge = ({type}: {type?: string}) => {
  if (type === 'case') return <Icons.NewCase />;
  return type === 'participant' ? <Icons.NewEvent /> : <Icons.NewActivity />;
};

/** A notification: who did what, to which record, and when. */
export const NotificationRow = (props: NotificationRowProps) => {
  const {id, name, avatarUrl, contactType, messageTitle = '', type, date = '', onPress, testID} = props;
  const sentence = translate(props.message, name);

  return (
    <View>
      <Touchable
        onPress={onPress && (() => onPress(id, QuilleryUtils.getObjWithoutFunc(props)))}
        testID={testID}
        accessibilityLabel={[messageTitle, sentence, date].filter(Boolean).join(', ')}
        style={styles.row}
      >
        <View>
          <ContactAvatar
            address={avatarUrl}
            placeholder={id ? QuilleryUtils.getContactImage(contactType) : Icons.NotAssigned}
            size={50}
          />
          <View style={styles.badge}>
            <Badge type={type} />
          </View>
        </View>
        <View style={styles.texts}>
          {!!messageTitle && <Text style={styles.title}>{messageTitle} </Text>}
          <Text style={styles.sentence}>{sentence}</Text>
          <Text style={styles.date}>{date}</Text>
        </View>
      </Touchable>
      {props.separator && <ListItemSeparator kind="medium" />}
    </View>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12},
  badge: {position: 'absolute', left: 30, top: 30},
  texts: {flex: 1, marginLeft: 12},
  title: {fontSize: fonts.listItemName, color: colors.title},
  sentence: {fontSize: fonts.listItemName, color: colors.subtitle},
  date: {marginTop: 8, color: colors.subtitle},
});
