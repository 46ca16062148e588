import {LinearGradient} from 'expo-linear-gradient';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {Actions as AuthActions} from '#/modules/auth/actions';
import {useWindowSize} from '#/platform/device';
import {focus} from '#/platform/focus';
import {keyboard} from '#/platform/keyboard';
import {AppLogo} from '#/ui-kit/AppLogo';
import {Button} from '#/ui-kit/buttons/Button';

import {Actions} from '../actions';
import {ChoosePin} from '../components/ChoosePin';
import {EnterPin} from '../components/EnterPin';
import {PinLocked} from '../components/PinLocked';
import {usePinLock} from '../components/usePinLock';

type PinCodeProps = ScreenProps & {
  /** Whether to ask for the PIN, or let the user choose one. */
  status: 'enter' | 'choose';
};

/** Height that the page needs. If there is less, such as on a split screen, the page scrolls. */
const MIN_HEIGHT = 520;

/** Covers the app until the PIN has been entered or chosen. */
export default function PinCode({componentId, status}: PinCodeProps) {
  const dispatch = useDispatch();
  const {top, bottom} = useSafeAreaInsets();
  const height = Math.max(useWindowSize().height, MIN_HEIGHT + top + bottom);
  const {isKnown, isLocked, secondsLeft, readLock} = usePinLock();
  const isChoosing = status === 'choose';

  useEffect(() => focus.remember(), []);
  useEffect(() => {
    // Otherwise it would keep typing into a hidden field.
    keyboard.dismiss();
    dispatch(Actions.setPinCodeScreenOpened(true));
    return () => void dispatch(Actions.setPinCodeScreenOpened(false));
  }, [dispatch]);

  const close = (usePinCode: 'yes' | 'no') => {
    dispatch(Actions.setUsePinCode(usePinCode));
    void NavigationService.dismissModal(componentId);
  };

  const askToLogOut = async () => {
    const answers = {no: t('pinCode.alertNo'), yes: t('pinCode.alertYes'), isOfLock: true};
    // The logout closes this page itself, once the user's pages below it are gone.
    if (await AlertUtils.alertQuestionAsync(t('pinCode.alertTitle'), undefined, answers))
      dispatch(AuthActions.logout());
  };

  const drawEntry = () => {
    if (!isKnown) return null;
    if (isLocked) return <PinLocked secondsLeft={secondsLeft} />;
    if (isChoosing) return <ChoosePin onChosen={() => close('yes')} />;
    return <EnterPin onEntered={() => close('yes')} onFail={readLock} />;
  };

  return (
    <LinearGradient {...gradient} style={styles.fill}>
      <ScrollView
        testID="PinCodeScreen"
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.page, {height, paddingTop: top, paddingBottom: bottom}]}
      >
        <View style={styles.top} />
        <AppLogo width={180} height={60} />
        <View style={styles.belowLogo} />
        <View style={styles.entry}>{drawEntry()}</View>
        <Button
          title={t(isChoosing ? 'common.back' : 'common.logOut')}
          titleStyle={styles.buttonTitle}
          onPress={isChoosing ? () => close('no') : askToLogOut}
          style={styles.button}
        />
      </ScrollView>
    </LinearGradient>
  );
}

const {colors} = AppConfig;
const gradient = {
  colors: colors.pinCodeBackgroundGradient as [string, string],
  locations: colors.colorGradientLocation as [number, number],
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  page: {alignItems: 'center'},
  // The space around the logo shrinks on small screens and grows on large ones, where the pad has to stay in reach.
  top: {flexBasis: 50, flexGrow: 1, flexShrink: 1},
  belowLogo: {height: 60, flexShrink: 1},
  entry: {flexGrow: 1, flexShrink: 0, alignItems: 'center', width: '100%', paddingHorizontal: 16},
  button: {marginVertical: 8, minWidth: 160},
  buttonTitle: {color: '#ffffff'},
});
