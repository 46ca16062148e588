import {useState} from 'react';
import {View, type LayoutChangeEvent, type ViewProps} from 'react-native';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {useWindowSize} from '#/platform/device';

type ContainerProps = ViewProps & {
  /** Keep the content clear of the phone's notch and system bars. */
  safeArea?: boolean;
  centerVertical?: boolean;
  /** Empty space above the content, as a fraction of the screen's height, such as 0.25. */
  upperPart?: number;
  /** Keep the initial height, even when the keyboard opens. */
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
  // With its own provider, the insets are those of this frame, whatever is above it.
  return (
    <SafeAreaProvider style={space}>
      <SafeAreaView style={{flex: 1, backgroundColor: AppConfig.colors.background}}>{frame}</SafeAreaView>
    </SafeAreaProvider>
  );
};
