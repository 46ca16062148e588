import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Text} from '#/ui-kit/Text';

type RespondentHeaderProps = {
  /** Personal data by field name. Its first and last name take precedence over the other names. */
  profileData?: Record<string, unknown>;
  /** Used if the personal data contains no name. */
  display_name?: string;
  /** Used if there is no personal data. */
  participantrName?: string;
  hasError?: boolean;
};

/** The name of the person who answers the poll. */
export const RespondentHeader = ({profileData, display_name, participantrName, hasError}: RespondentHeaderProps) => {
  const fullName = [profileData?.first_name, profileData?.last_name].filter(Boolean).join(' ');
  const name = profileData ? fullName || display_name : participantrName;
  const label = t('surveys.surveyDetails.respondent');
  return (
    <Text numberOfLines={2} style={styles.line}>
      {name ? `${label}: ` : label}
      {!!name && <Text style={[styles.name, hasError && styles.invalid]}>{name}</Text>}
    </Text>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  line: {marginHorizontal: 16, marginVertical: 12, fontSize: 15, color: colors.textFieldLabel},
  name: {fontFamily: fonts.semiBold, color: colors.primaryText},
  invalid: {color: 'rgb(213, 0, 0)'},
});
