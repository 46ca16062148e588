import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {contactName} from '#/ui-kit/contact/contactName';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type DrawerHeaderProps = {
  /** The user's contact, once it has been fetched. */
  contact?: {contact_id?: Id; display_name?: string | null; image_URL?: string | null; contact_type?: string};
  role: string;
  onPress: () => void;
  /** Height of the phone's status bar, which the gradient extends under. */
  topInset: number;
};

/** The part of the status bar's height that the header's own padding already covers. */
const FREE_ABOVE_AVATAR = 24;

/** The logged-in user. A press opens the profile. */
export const DrawerHeader = ({contact, role, onPress, topInset}: DrawerHeaderProps) => {
  const name = contactName(contact?.display_name);
  return (
    <LinearGradient
      colors={[colors.headerGradientStart, colors.headerGradientEnd]}
      start={{x: 0, y: 0.5}}
      end={{x: 1, y: 0.5}}
      style={{paddingTop: Math.max(0, topInset - FREE_ABOVE_AVATAR)}}
    >
      <Touchable
        onPress={onPress}
        testID="DrawerHeader.userProfile"
        accessibilityRole="button"
        accessibilityLabel={[name, role].filter(Boolean).join(', ')}
        style={styles.area}
      >
        <View testID="ProfileHeader.avatar">
          <ContactAvatar
            address={contact?.image_URL}
            placeholder={contact ? QuilleryUtils.getContactImage(contact) : Icons.NotAssigned}
            size={50}
          />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name} testID="contact.name">
            {name}
          </Text>
          <Text style={styles.role} testID="ContactRow.profileRole">
            {role}
          </Text>
        </View>
      </Touchable>
    </LinearGradient>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  area: {marginTop: 15, padding: 16, flexDirection: 'row', alignItems: 'center'},
  texts: {flex: 1, marginLeft: 10},
  name: {marginRight: 8, fontFamily: fonts.semiBold, fontSize: 20, color: colors.whiteText},
  role: {fontSize: fonts.listItemType, color: colors.whiteText},
});
