import {useRef, type PropsWithChildren} from 'react';
import {View} from 'react-native';

import {useKeyboardCover} from './useKeyboardCover';

/** Lifts its content above the keyboard. */
export const KeyboardAvoidingView = ({children}: PropsWithChildren) => {
  const view = useRef<View>(null);
  const covered = useKeyboardCover(view);
  return (
    <View ref={view} style={{flex: 1, paddingBottom: covered}}>
      {children}
    </View>
  );
};
