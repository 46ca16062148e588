import {useState} from 'react';
import {View, type LayoutChangeEvent, type ViewProps} from 'react-native';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {useWindowSize} from '#/platform/device';

type ContainerProps = ViewProps & {
  /** Keep the content clear of the phone's notch and bars. */
  safeArea?: boolean;
  centerVertical?: boolean;
  /** Free room above the content, as a part of the screen's height (0.25). */
  upperPart?: number;
  /** Keep the first height for good, also when the keyboard takes room. */
  preventHeightChange?: boolean;
};

/** The frame of a screen. */
export const Container = ({
  safeArea,
  centerVertical,
  upperPart,
  preventHeightChange,
  style,
  onLayout,
  ...props
}: ContainerProps) => {
  const [fixedHeight, setFixedHeight] = useState(0);
  const {height} = useWindowSize();

  const measure = (event: LayoutChangeEvent) => {
    if (preventHeightChange && !fixedHeight) setFixedHeight(event.nativeEvent.layout.height);
    onLayout?.(event);
  };

  const space = fixedHeight ? {height: fixedHeight} : {flex: 1};
  const frame = (
    <View
      {...props}
      onLayout={measure}
      style={[
        space,
        {backgroundColor: AppConfig.colors.background},
        centerVertical && {justifyContent: 'center'},
        upperPart ? {paddingTop: height * upperPart} : null,
        style,
      ]}
    />
  );
  if (!safeArea) return frame;
  // A provider of its own knows how far the bars reach into this very frame, whatever stands above it.
  return (
    <SafeAreaProvider style={space}>
      <SafeAreaView style={{flex: 1, backgroundColor: AppConfig.colors.background}}>{frame}</SafeAreaView>
    </SafeAreaProvider>
  );
};
