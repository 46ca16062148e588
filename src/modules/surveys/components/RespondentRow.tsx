import {PixelRatio, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Icons} from '#/icons/Icons';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {contactName} from '#/ui-kit/contact/contactName';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import type {Respondent} from '../types';

/** Fits three lines. With a larger system font size the rows are measured instead. */
export const RESPONDENT_ROW_HEIGHT = PixelRatio.getFontScale() > 1 ? undefined : 88;

export type RespondentRowProps = {
  respondent: Respondent;
  /** Given while respondents are being selected: the row is then a checkbox and doesn't show the status. */
  choice?: {isChosen: boolean; isOpen: boolean};
  /** The label of the interview's result. */
  result?: string;
  onPress: () => void;
  onLongPress?: () => void;
};

/** A respondent with address and status. */
export const RespondentRow = ({respondent, choice, result, onPress, onLongPress}: RespondentRowProps) => {
  const {contact_id, display_name, image_URL, street_address, city, survey_status = 'Reserved'} = respondent;
  const name = contactName(display_name);
  const address = [street_address, city].filter(Boolean).join(', ');
  const status = AppConfig.surveys.statusesData[survey_status];
  const ending = result && survey_status === 'Interviewed' ? ` (${result})` : '';
  const statusText = status ? t(status.label) + ending : survey_status;
  const isClosed = choice && !choice.isOpen;

  return (
    <Touchable
      onPress={onPress}
      disabled={isClosed}
      onLongPress={onLongPress}
      nextPressDelay={choice ? 0 : undefined}
      // Not a button: in a browser that is a `<button>`, and replacing it by the checkbox's `<div>` would interrupt the
      // long press that starts the selection.
      accessibilityRole={choice ? 'checkbox' : 'link'}
      aria-checked={choice?.isChosen}
      accessibilityLabel={[name, address, !choice && statusText].filter(Boolean).join(', ')}
      style={[styles.row, isClosed && styles.closed]}
      testID={`RespondentRow.${contact_id}`}
    >
      <ContactAvatar address={image_URL} placeholder={QuilleryUtils.getContactImage(respondent)} size={50} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {!!address && (
          <Text numberOfLines={1} style={styles.line}>
            {address}
          </Text>
        )}
        {!choice && (
          <Text numberOfLines={1} style={[styles.line, {color: status?.color}]}>
            {`● ${statusText}`}
          </Text>
        )}
      </View>
      {choice && (
        <View style={[styles.box, !choice.isChosen && styles.emptyBox]}>
          {choice.isChosen && <Icons.CheckIcon disabled={isClosed} />}
        </View>
      )}
    </Touchable>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {height: RESPONDENT_ROW_HEIGHT, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center'},
  closed: {opacity: 0.5},
  texts: {flex: 1, gap: 3, marginLeft: 12, paddingVertical: 8},
  name: {fontSize: fonts.listItemName, color: colors.title},
  line: {fontSize: fonts.listItemType, color: colors.subtitle},
  box: {width: 24, height: 24, marginLeft: 12, borderRadius: 12, alignItems: 'center', justifyContent: 'center'},
  emptyBox: {borderWidth: 1, borderColor: colors.border},
});
