import type {ComponentType} from 'react';

/**
 * One thing on the kit's page. A group of them is a file in `examples/` that exports its list as `examples`, and a
 * line in `groups.ts`. Show a member empty, filled, failed, busy and disabled, as far as it knows these, and with the
 * texts of `samples.ts`, which are long and in Ukrainian.
 */
export type Example = {
  /** The member and its state: "Button, disabled". */
  name: string;
  /** A component, so that it may keep state. */
  Draw: ComponentType;
  /** Height of the frame, for members that fill what they are given. */
  height?: number;
  /** On the top bar's colour. */
  inTopBar?: boolean;
};
