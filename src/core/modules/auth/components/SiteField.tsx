import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {Text} from '#/ui-kit/Text';
import {fieldTextStyle, TextInput, type TextInputProps} from '#/ui-kit/TextInput';

type SiteFieldProps = TextInputProps & {
  domain: string;
  /** Stands in place of the label. It may take several lines, which a label can't. */
  errorMessage: string;
  isFaulty: boolean;
};

/** The address of the organisation's site. */
export const SiteField = ({domain, errorMessage, isFaulty, ...field}: SiteFieldProps) => {
  const label = t('auth.fieldLabels.domain', names).trim();
  return (
    <View>
      {errorMessage ? (
        <Text style={styles.error} accessibilityLiveRegion="polite" role="alert">
          {errorMessage}
        </Text>
      ) : null}
      <TextInput
        label={errorMessage ? '' : label}
        accessibilityLabel={label}
        value={domain}
        error={isFaulty}
        errorColor={AppConfig.colors.error}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        autoComplete="url"
        textContentType="URL"
        inputMode="url"
        returnKeyType="done"
        inputStyle={[fieldTextStyle, styles.input]}
        {...field}
      />
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  error: {marginBottom: -16, fontSize: fonts.subtytle, lineHeight: 18, color: colors.error},
  // Room for the button at the field's end.
  input: {paddingRight: 44},
});
