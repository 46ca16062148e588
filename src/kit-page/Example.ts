import type {ComponentType} from 'react';

/**
 * An example on the kit page. Each file in `examples/` is a group: it exports its list as `examples` and has a line in
 * `groups.ts`. Show a component empty, filled, failed, busy and disabled, as far as it has these states, and with the
 * texts of `samples.ts`, which are long or in Ukrainian.
 */
export type Example = {
  /** The component and its state, such as "Button, disabled". */
  name: string;
  /** A component, so that it may keep state. */
  Component: ComponentType;
  /** Height of the frame, for components that fill their container. */
  height?: number;
  /** Whether to show it on the top bar's colour. */
  inTopBar?: boolean;
};
