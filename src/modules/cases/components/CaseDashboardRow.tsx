import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {familyNameFirst} from '#/ui-kit/contact/contactName';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {Case} from '../types';

const MAX_SUBJECT_LENGTH = 60;

const shorten = (text = '') => (text.length > MAX_SUBJECT_LENGTH ? `${text.slice(0, MAX_SUBJECT_LENGTH)}...` : text);

type CaseDashboardRowProps = {
  item: Case;
  onPress: () => void;
  /** Called when the client's picture is pressed. */
  onProfilePress: (client: {contactId: Id; contactType?: string}) => void;
};

/** A case in the list of all cases, with its client's picture and name. */
export const CaseDashboardRow = ({item, onPress, onProfilePress}: CaseDashboardRowProps) => {
  const contactId = item.contact_id?.[1];
  const name = familyNameFirst(item.contact_first_name, item.contact_last_name, item.contact_display_name);
  return (
    <>
      <View style={styles.row}>
        <Touchable
          borderless
          onPress={contactId ? () => onProfilePress({contactId, contactType: item.contact_type}) : undefined}
          accessibilityLabel={name}
          testID={`CaseDashboardRow.${item.id}.client`}
          style={styles.picture}
        >
          <ContactAvatar
            address={item.contact_image_URL}
            placeholder={contactId ? QuilleryUtils.getContactImage(item.contact_type) : Icons.NotAssigned}
            size={50}
          />
        </Touchable>
        <Touchable onPress={onPress} style={styles.texts} testID={`CaseDashboardRow.${item.id}`}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <RowArrow />
          </View>
          <Text style={styles.subject}>{shorten(item.subject)}</Text>
          <View style={styles.line}>
            <TimeRow startDate={item.start_date} dateFormat="L" containerStyle={styles.date} />
            <Text style={styles.status}>{item['status_id.label']}</Text>
          </View>
        </Touchable>
      </View>
      <ListItemSeparator />
    </>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  picture: {paddingVertical: 12, paddingLeft: 16, paddingRight: 10},
  texts: {flex: 1, gap: 4, paddingVertical: 12, paddingRight: 16},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flex: 1, fontSize: fonts.listItemName, color: colors.title},
  subject: {fontSize: fonts.listItemDate, color: colors.subtitle},
  date: {flex: 1},
  // Leaves room for the date, which has no width of its own.
  status: {maxWidth: '55%', textAlign: 'right', fontSize: fonts.listItemDate, color: colors.listItemDate},
});
