import {createContext, useContext, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';

type CoveredProps = {isCovered: boolean; style?: StyleProp<ViewStyle>; children: ReactNode};

/** Keeps the Tab key of a browser out of covered content. Phones don't know this property. */
const withoutFocus = (inert: boolean): object => ({inert});

const CoverContext = createContext(false);

/** Whether the surrounding content is covered, for example by another tab of the page. */
export const useIsCovered = () => useContext(CoverContext);

/** Content that may lie below something else. Screen readers and keyboards can't reach it then. */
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
