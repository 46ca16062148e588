import {createContext, useContext, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';

type CoveredProps = {isCovered: boolean; style?: StyleProp<ViewStyle>; children: ReactNode};

/** A browser's Tab key walks through what can't be reached, too; phones don't know the property. */
const withoutFocus = (inert: boolean): object => ({inert});

const CoverContext = createContext(false);

/** Whether what stands here is covered, such as by another tab of the page. */
export const useIsCovered = () => useContext(CoverContext);

/** What may lie below something else: then neither a screen reader nor a keyboard gets there. */
export const Covered = ({isCovered, style, children}: CoveredProps) => (
  <View
    style={style}
    pointerEvents="box-none"
    aria-hidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    {...withoutFocus(isCovered)}
  >
    <CoverContext.Provider value={useIsCovered() || isCovered}>{children}</CoverContext.Provider>
  </View>
);
