import {icon} from '#/icons/icon';
import {Path} from '#/platform/svg';

export const BackspaceIcon = icon('0 0 26 26', {size: 26}, () => (
  <Path
    d="M9 5h13a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H9l-7-8zM11.5 9.5l7 7M18.5 9.5l-7 7"
    stroke="#ffffff"
    strokeWidth={1.8}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
));
