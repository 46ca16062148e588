import {useLayoutEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {allPages, topPage, type Layout} from '#/core/navigation/layout';
import {useLater} from '#/ui-kit/useLater';

const SHIELDED_FOR = 400;

/**
 * Where a page has just been closed, nothing can be pressed for a moment: the second tap of a hurried finger was meant for
 * that page, and would press what lies below.
 */
export const ClosingShield = ({layout}: {layout: Layout}) => {
  const top = topPage(layout);
  const before = useRef(top);
  const [isUp, setIsUp] = useState(false);
  const later = useLater();
  useLayoutEffect(() => {
    const left = before.current;
    before.current = top;
    if (!left || left === top || allPages(layout).includes(left)) return;
    setIsUp(true);
    later(() => setIsUp(false), SHIELDED_FOR);
  }, [layout, top, later]);
  return isUp && <View style={StyleSheet.absoluteFill} testID="ClosingShield" />;
};
