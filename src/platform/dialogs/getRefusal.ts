import type {DialogButton} from './types';

/** What a question counts as that is taken away unanswered: its Cancel, where it has one. */
export const getRefusal = (buttons: DialogButton[], onDismiss?: () => void) =>
  buttons.find(({style}) => style === 'cancel')?.onPress ?? onDismiss;
