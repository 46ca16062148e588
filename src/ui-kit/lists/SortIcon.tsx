import {AppConfig} from '#/core/config/AppConfig';
import {Circle, Path, Svg} from '#/platform/svg';

/** Two arrows in a circle, one up and one down. */
export const SortIcon = () => (
  <Svg
    width={22}
    height={22}
    viewBox="0 0 22 22"
    fill="none"
    stroke={AppConfig.colors.iconColor}
    strokeWidth={1.2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Circle cx={11} cy={11} r={10} />
    <Path d="M7.9 15.5V6.5M4.9 9.3L7.9 6.5L10.8 9.3" />
    <Path d="M13.9 6.4V15.4M11 12.6L13.9 15.4L16.9 12.6" />
  </Svg>
);
