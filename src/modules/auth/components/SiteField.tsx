import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';
import {besideButton, FieldButton} from '#/ui-kit/form/FieldButton';
import {TextInput, type TextInputProps} from '#/ui-kit/inputs/TextInput';

export type SiteFieldProps = Pick<TextInputProps, 'onChangeText' | 'onFocus' | 'onSubmitEditing' | 'testID'> & {
  domain: string;
  /** Shown instead of the label, which can't have several lines. */
  errorMessage: string;
  hasError: boolean;
  isReadOnly?: boolean;
  onScan: () => void;
  scanTestID?: string;
};

/** The address of the organisation's site, typed or read from a QR code. */
export const SiteField = ({
  domain,
  errorMessage,
  hasError,
  isReadOnly = false,
  onScan,
  scanTestID,
  ...field
}: SiteFieldProps) => {
  const label = t('auth.fieldLabels.domain', names).trim();
  return (
    <View style={styles.site}>
      {errorMessage ? <AnnouncedText style={styles.error}>{errorMessage}</AnnouncedText> : null}
      <TextInput
        label={errorMessage ? '' : label}
        accessibilityLabel={label}
        value={domain}
        error={hasError}
        errorColor={AppConfig.colors.error}
        editable={!isReadOnly}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        autoComplete="url"
        textContentType="URL"
        keyboardType="url"
        returnKeyType="done"
        inputStyle={besideButton}
        {...field}
      />
      <FieldButton
        onPress={onScan}
        disabled={isReadOnly}
        accessibilityLabel={t('auth.tooltip.second.title')}
        testID={scanTestID}
      >
        <Icons.QrCodeGray />
      </FieldButton>
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  site: {width: '90%', marginTop: 16},
  error: {marginBottom: -18, fontSize: fonts.subtytle, lineHeight: 18, color: colors.error},
});
