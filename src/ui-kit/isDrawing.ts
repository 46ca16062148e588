import type {ComponentType} from 'react';

/** Whether a picture is a component, such as an icon, and not the address of a photo or a bundled image. */
export const isDrawing = <Props = any>(picture: unknown): picture is ComponentType<Props> =>
  typeof picture === 'function' || (typeof picture === 'object' && picture !== null && '$$typeof' in picture);
