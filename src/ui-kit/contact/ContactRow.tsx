import {StyleSheet, View, type FlexStyle, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {AnyRecord, Id} from '#/core/utils/values';
import {Icons, type IconComponent} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {ContactAvatar} from './ContactAvatar';
import {contactName} from './contactName';

type ContactRowProps = {
  /** Missing if the row stands for a role that isn't assigned. */
  id?: Id;
  /** The server's "(not assigned)" is shown in the user's language. */
  name?: string;
  avatarUrl?: string;
  /** The contact's type or the contact itself, which determines the placeholder picture. */
  contactType?: string | AnyRecord;
  /** Without an id: whether to show an organisation's placeholder. */
  defaultImageOrganization?: boolean;
  /** Second line. */
  role?: string;
  /** Without it the row isn't pressable. */
  onPress?: (id: any, row: AnyRecord) => void;
  actionVisible?: boolean;
  clearButtonVisible?: boolean;
  /** Called by the actions button and by the clear button. */
  onActionPress?: (row: AnyRecord) => void;
  separator?: boolean;
  removePaddingBottom?: boolean;
  verticalTextAligment?: FlexStyle['justifyContent'];
  textColor?: string;
  wrapperStyles?: StyleProp<ViewStyle>;
  testID?: string;
  /** Test ids of the row's parts. */
  partTestIDs?: {avatar: string; name: string; role: string};
  /** All other props are passed to the callbacks as part of `row`. */
  [data: string]: unknown;
};

const placeholderOf = ({id, contactType, defaultImageOrganization}: ContactRowProps): IconComponent => {
  if (id) return QuilleryUtils.getContactImage(contactType);
  return defaultImageOrganization ? Icons.BlankOrganization : Icons.NotAssigned;
};

/** A contact in a list. */
export const ContactRow = (props: ContactRowProps) => {
  const {id, avatarUrl, role, onPress, onActionPress, separator = true, removePaddingBottom, testID} = props;
  const {textColor = AppConfig.colors.title, verticalTextAligment, wrapperStyles, partTestIDs} = props;
  const name = contactName(props.name);
  const copy = () => QuilleryUtils.getObjWithoutFunc(props);
  const isCentered = verticalTextAligment === 'center';

  return (
    <View style={[styles.row, separator && styles.separator, wrapperStyles]}>
      <Touchable
        onPress={onPress && (() => onPress(id, copy()))}
        testID={testID}
        accessibilityLabel={[name, role].filter(Boolean).join(', ')}
        style={[styles.area, removePaddingBottom && styles.noPaddingBottom]}
      >
        <ContactAvatar address={avatarUrl} placeholder={placeholderOf(props)} size={50} testID={partTestIDs?.avatar} />
        <View style={[styles.texts, {justifyContent: verticalTextAligment}]}>
          <Text numberOfLines={2} style={[styles.name, {color: textColor}]} testID={partTestIDs?.name}>
            {name}
          </Text>
          {!!role && (
            <Text style={styles.role} testID={partTestIDs?.role}>
              {role}
            </Text>
          )}
        </View>
      </Touchable>
      {props.actionVisible && (
        <RowButton
          icon={Icons.DotsGray}
          label={`${t('tabs.more')}: ${name}`}
          testID="ContactRow.actionButton"
          isCentered={isCentered}
          onPress={() => onActionPress?.(copy())}
        />
      )}
      {props.clearButtonVisible && (
        <RowButton
          icon={Icons.NotificationClose}
          label={`${t('common.clear')}: ${name}`}
          testID="ContactRow.clearButton"
          isCentered={isCentered}
          onPress={() => onActionPress?.(copy())}
        />
      )}
    </View>
  );
};

type RowButtonProps = {
  icon: IconComponent;
  label: string;
  testID: string;
  /** Whether to centre it vertically, beside a name without a second line. Otherwise it is beside the first line. */
  isCentered: boolean;
  onPress: () => void;
};

/** Placed beside the row's pressable part, not in it, as screen readers don't find a button inside a button. */
const RowButton = ({icon: Icon, label, testID, isCentered, onPress}: RowButtonProps) => (
  <Touchable
    borderless
    onPress={onPress}
    testID={testID}
    accessibilityLabel={label}
    style={[styles.button, isCentered && styles.centered]}
  >
    <Icon />
  </Touchable>
);

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  separator: {borderBottomWidth: 1, borderBottomColor: colors.border},
  area: {flex: 1, flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 16},
  noPaddingBottom: {paddingBottom: 0},
  texts: {flex: 1, marginLeft: 10, minHeight: 50, paddingVertical: 4},
  name: {fontSize: fonts.listItemName},
  role: {marginTop: 4, fontSize: fonts.listItemType, color: colors.subtitle},
  button: {width: 44, height: 44, marginTop: 4, alignItems: 'center', justifyContent: 'center'},
  centered: {marginTop: 0, alignSelf: 'center'},
});
