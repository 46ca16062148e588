import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

type QuestionOptions = {
  no?: string;
  yes?: string;
  onPressFuncNo?: () => void;
  onPressFuncYes?: () => void;
  yesDestructive?: boolean;
  yesDefault?: boolean;
  cancelable?: boolean;
  isOfLock?: boolean;
};

/** Asks the user a question and returns the answer, or undefined if the dialog was closed without one. */
const alertQuestionAsync = (
  title: string,
  message?: string,
  {no, yes, onPressFuncNo, onPressFuncYes, yesDestructive, yesDefault, ...options}: QuestionOptions = {},
): Promise<boolean | undefined> =>
  new Promise((resolve) => {
    const answer = (result?: boolean, onPress?: () => void) => () => {
      onPress?.();
      resolve(result);
    };
    const style = yesDefault ? 'default' : yesDestructive ? 'destructive' : undefined;
    dialogs.alert(
      title,
      message,
      [
        {text: no || t('common.no'), onPress: answer(false, onPressFuncNo)},
        {text: yes || t('common.yes'), style, onPress: answer(true, onPressFuncYes)},
      ],
      {...options, onDismiss: answer()},
    );
  });

type NoteOptions = {ok?: string; onPressOk?: () => void; cancelable?: boolean};

/** Shows a message and waits until the user has closed it. */
const alertNoteAsync = (
  title: string,
  message?: string,
  {ok, onPressOk, cancelable}: NoteOptions = {},
): Promise<false> =>
  new Promise((resolve) => {
    const close = () => resolve(false);
    const onPress = () => {
      onPressOk?.();
      close();
    };
    dialogs.alert(title, message, [{text: ok || t('common.ok'), onPress}], {cancelable, onDismiss: close});
  });

export const AlertUtils = {alertQuestionAsync, alertNoteAsync};
