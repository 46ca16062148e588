/*
 * Maps the names in the menu to functions that import a group's examples. The page turns each
 * function into a lazy component under the same name, so a module listed here must export
 * `examples`.
 */
import type {Example} from './Example';

/** The groups in the order of the page's menu. Each is loaded when it is first opened. */
export const groups: Record<string, () => Promise<{examples: Example[]}>> = {
  // The first key is also the group that is open at the start, so moving another entry up changes
  // the initial page.
  Base: () => import('./examples/Base'),
  TopBar: () => import('./examples/TopBar'),
  Waiting: () => import('./examples/Waiting'),
  Notices: () => import('./examples/Notices'),
  Rows: () => import('./examples/Rows'),
  Lists: () => import('./examples/Lists'),
  Buttons: () => import('./examples/Buttons'),
  Choices: () => import('./examples/Choices'),
  Inputs: () => import('./examples/Inputs'),
  Contacts: () => import('./examples/Contacts'),
  Profile: () => import('./examples/Profile'),
  Dates: () => import('./examples/Dates'),
  Selects: () => import('./examples/Selects'),
  Poll: () => import('./examples/Poll'),
  Tabs: () => import('./examples/Tabs'),
  Charts: () => import('./examples/Charts'),
  Scanner: () => import('./examples/Scanner'),
  Icons: () => import('./examples/Icons'),
};
