import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {describeError} from '#/core/utils/describeError';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';
import {links} from '#/platform/links';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type ShareRowProps = {url?: string; message?: string; testID?: string};

const checkProps = ({url}: ShareRowProps) => Boolean(url);

/** Opens the phone's share sheet with a link. */
export const ShareRow = ({url, message = '', testID}: ShareRowProps) => {
  if (!url) return null;

  // iOS shares a URL in addition to a text. Android shares only a text, so there the URL is the text.
  const content = DeviceMetrics.isIOS ? {title: '', message, url} : {title: message, message: url};
  const share = () => {
    links.share(content).catch((error) => console.warn('SHARE ERROR:', describeError(error)));
  };

  return (
    <Touchable onPress={share} testID={testID} accessibilityLabel={t('common.share')}>
      <View style={styles.row}>
        <Icons.Share size={16} />
        <Text style={styles.title}>{t('common.share')}</Text>
      </View>
    </Touchable>
  );
};

ShareRow.checkProps = checkProps;

const styles = StyleSheet.create({
  row: {height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8},
  title: {fontSize: 15, color: AppConfig.colors.secondaryText},
});
