import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {useScreenVisible} from '#/core/navigation/hooks';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';
import {CodeCamera} from '#/platform/camera';
import {AnnouncedText} from '#/ui-kit/accessibility/AnnouncedText';
import {useTitleFocus} from '#/ui-kit/accessibility/useTitleFocus';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {InlineNotifications} from '#/ui-kit/status/InlineNotifications';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {QrScanFrame} from './QrScanFrame';
import {qrScannerStyles as styles} from './qrScannerStyles';
import type {useQrScanner} from './useQrScanner';

type QrScannerProps = {
  scanner: ReturnType<typeof useQrScanner>;
  /** Namespace of the texts below the frame. */
  texts: 'auth' | 'events';
  /** Called with each code in view while the scanner accepts codes. */
  onCode: (text: string) => void;
  onBack: () => void;
  testID?: string;
  backTestID?: string;
  /** Further notices, about codes that are no longer in view. */
  children?: ReactNode;
};

/** A full-screen code scanner: camera, frame, instructions, results, and a back button. */
export const QrScanner = ({scanner, texts, onCode, onBack, testID, backTestID, children}: QrScannerProps) => {
  const {hasCameraPermission, frameColor, message, acceptsCodes, notices, isOpen} = scanner;
  const {top} = useSafeAreaInsets();
  const isVisible = useScreenVisible();
  const title = useTitleFocus();
  const BackIcon = DeviceMetrics.isIOS ? Icons.Back : Icons.AndroidBack;

  return (
    <View style={styles.container} testID={testID}>
      {hasCameraPermission ? (
        <CodeCamera active={isVisible && acceptsCodes} onCode={(text) => isOpen.current && onCode(text)} />
      ) : null}
      <QrScanFrame
        frameColor={frameColor}
        centerUI={
          message === 'sending' && (
            <View style={styles.activityIndicatorWrap}>
              <ActivityIndicator />
            </View>
          )
        }
        bottomUI={<AnnouncedText style={styles.bottomMessage}>{getBottomMessage(texts, scanner)}</AnnouncedText>}
      />
      <View style={[StyleSheet.absoluteFill, {paddingTop: top}]} pointerEvents="box-none">
        <View style={styles.navBar}>
          <View style={styles.titleWrap}>
            <Text ref={title} style={styles.title} numberOfLines={1} accessibilityRole="header">
              {t('auth.tooltip.second.title')}
            </Text>
          </View>
          <Touchable
            onPress={onBack}
            borderless
            accessibilityLabel={t('common.back')}
            style={styles.backButton}
            testID={backTestID}
          >
            <BackIcon />
          </Touchable>
        </View>
        {children}
        <InlineNotifications ref={notices} />
      </View>
    </View>
  );
};

const getBottomMessage = (
  texts: QrScannerProps['texts'],
  {hasCameraPermission, frameColor, message}: QrScannerProps['scanner'],
) => {
  if (hasCameraPermission === undefined) return t(`${texts}.qrCode.bottomMessage.askingPermission`);
  if (!hasCameraPermission) return t(`${texts}.qrCode.bottomMessage.noPermission`, names);
  // A login needs only one code, so it shows no instructions after a scan. Elsewhere, there may be a next one.
  return texts === 'auth' && frameColor !== 'white' ? '' : t(`${texts}.qrCode.bottomMessage.${message}`);
};
