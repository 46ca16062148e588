import type {ComponentType} from 'react';

/** Whether a picture is drawn by a component (an icon), and not the address of a photo or a packed image. */
export const isDrawing = <Props = any>(picture: unknown): picture is ComponentType<Props> =>
  typeof picture === 'function' || (typeof picture === 'object' && picture !== null && '$$typeof' in picture);
