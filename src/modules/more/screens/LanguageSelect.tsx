import {useState} from 'react';
import {ScrollView} from 'react-native';
import {useDispatch} from 'react-redux';

import {catalogue, switchLanguage} from '#/core/i18n/catalogue';
import {supportedLanguages, type LanguageCode} from '#/core/i18n/languages';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {confirmClosing} from '#/core/navigation/unsavedInput';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {KeyValueStore} from '#/core/store/KeyValueStore';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {dialogs} from '#/platform/dialogs';
import {Container} from '#/ui-kit/Container';
import {RadioButtonRow} from '#/ui-kit/inputs/RadioButtonRow';
import {FullScreenActivityIndicator} from '#/ui-kit/status/FullScreenActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

type Choice = LanguageCode | 'system';

/** Timeout for saving the state before the restart. */
const SAVE_TIMEOUT_MS = 5000;

/** Selects the app's language. It is only read at the start, so the app restarts. */
export default function LanguageSelect({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const [marked, setMarked] = useState<Choice>(catalogue.userLanguageCode);
  const [isRestarting, setIsRestarting] = useState(false);
  const languages = [{code: 'system' as Choice, title: t('more.screenMore.defaultLanguage')}, ...supportedLanguages];

  const change = async (code: Choice) => {
    // The restart closes forms on other tabs, too.
    if (!(await confirmClosing())) return;
    try {
      switchLanguage(code);
    } catch {
      return void AlertUtils.alertNoteAsync(t('common.error'), t('more.screenMore.languageNotSaved'));
    }
    setMarked(code);
    setIsRestarting(true);
    // Saves the state, as if the app went to the background.
    dispatch({type: GlobalActionTypes.ON_APP_BG});
    await KeyValueStore.whenSaved(SAVE_TIMEOUT_MS);
    await NavigationService.restartReactNativeFromModalScreen(componentId);
  };

  const ask = (code: Choice, title: string) => {
    if (code === catalogue.userLanguageCode) return;
    dialogs.alert(title, t('more.screenMore.languageAlert'), [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t('common.ok'), onPress: () => void change(code)},
    ]);
  };

  return (
    <Container testID="LanguageSelectScreen">
      <NetworkActivityBar />
      <ScrollView accessibilityRole="radiogroup">
        {languages.map(({code, title}) => (
          <RadioButtonRow
            key={code}
            id={code}
            title={title}
            checked={code === marked}
            onPress={() => ask(code, title)}
          />
        ))}
      </ScrollView>
      <FullScreenActivityIndicator active={isRestarting} />
    </Container>
  );
}
