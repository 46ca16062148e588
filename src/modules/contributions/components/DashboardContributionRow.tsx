import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {showContact} from '#/modules/contacts';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {familyNameFirst} from '#/ui-kit/contact/contactName';
import {ClockText} from '#/ui-kit/dates/ClockText';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {Selectors} from '../slice';
import {useReceivedAt} from './ContributionRow';

/** A contribution and its donor. A press on the picture or the name opens the donor's page. */
export const DashboardContributionRow = ({id}: {id: Id}) => {
  const contribution = useAppSelector(Selectors.contribution(id)) ?? {id};
  const {contact_id: contactId, contact_type = 'Individual'} = contribution;
  const receivedAt = useReceivedAt(contribution.receive_date);
  const name = familyNameFirst(
    contribution.contact_first_name,
    contribution.contact_last_name,
    contribution.contact_display_name,
  );
  return (
    <View style={styles.row} testID={`DashboardContributionRow.${id}`}>
      <Touchable onPress={contactId ? () => showContact(contactId, {contact_type}) : undefined} style={styles.giver}>
        <ContactAvatar
          address={contribution.contact_image_URL}
          placeholder={contactId ? QuilleryUtils.getContactImage(contact_type) : Icons.NotAssigned}
          size={50}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.detail}>{contribution.financial_type_name}</Text>
          <Text style={styles.detail}>{contribution.contribution_status}</Text>
        </View>
      </Touchable>
      <View style={styles.money}>
        <ClockText text={receivedAt} />
        <Text style={styles.amount}>{contribution.format_total_amount}</Text>
      </View>
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8, paddingRight: 16},
  giver: {flex: 1, flexDirection: 'row', gap: 10, paddingVertical: 12, paddingLeft: 16},
  texts: {flex: 1},
  name: {fontSize: fonts.listItemName, color: colors.primaryText},
  detail: {fontSize: 14, color: colors.listItemDate},
  money: {alignItems: 'flex-end', gap: 8, paddingVertical: 12},
  amount: {fontSize: 17, color: colors.primaryText},
});
