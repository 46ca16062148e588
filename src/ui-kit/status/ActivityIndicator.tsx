import {View, type ViewProps} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Swing} from '#/ui-kit/animation/Swing';

type ActivityIndicatorProps = ViewProps & {
  /** Width and height of the ring. */
  size?: number;
  /** Number of dots on the ring. */
  count?: number;
  color?: string;
  /** A dot grows and shrinks between these scales. */
  minScale?: number;
  maxScale?: number;
};

/** The app's busy indicator: a ring of dots that swell one after the other. */
export const ActivityIndicator = ({
  size = 40,
  count = 5,
  color = AppConfig.colors.main,
  minScale = 0.2,
  maxScale = 1,
  style,
  ...props
}: ActivityIndicatorProps) => {
  const dot = size / 4;
  const radius = (size - dot) / 2;
  return (
    <View
      accessibilityRole="progressbar"
      aria-busy
      {...props}
      style={[{alignSelf: 'center', width: size, height: size}, style]}
    >
      {Array.from({length: count}, (_, index) => {
        const angle = (2 * Math.PI * index) / count;
        const place = {left: radius * (1 + Math.sin(angle)), top: radius * (1 - Math.cos(angle))};
        return (
          <Swing
            key={index}
            property="scale"
            from={minScale}
            to={maxScale}
            phase={1 - index / count}
            style={{position: 'absolute', ...place, width: dot, height: dot, borderRadius: dot, backgroundColor: color}}
          />
        );
      })}
    </View>
  );
};
