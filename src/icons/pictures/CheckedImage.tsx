import {Path} from '#/platform/svg';

import {circle} from '../outlines';
import {picture} from './picture';

/** Shown at the top of success messages. */
export const CheckedImage = picture(109, ({linear}) => (
  <>
    <Path
      d={circle(54.5, 54.5, 54.5) + circle(54.5, 54.5, 47.6875)}
      fill={linear({x1: '0.006%', x2: '99.638%', y1: '50.227%'})}
    />
    <Path
      d="M49.6 74 30.2 54.7 35 49.8 49.6 64.3 78 36 82.8 40.8z"
      fill={linear({x1: '14.052%', x2: '87.477%', y1: '50.227%'})}
    />
  </>
));
