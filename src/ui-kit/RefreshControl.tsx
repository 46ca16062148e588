import {RefreshControl as PhonesRefreshControl} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

export type RefreshControlProps = {
  refreshing: boolean;
  /** The user has pulled the list down. */
  onRefresh: () => void;
  /** What it does, where that isn't reading the list again. Android has no room for it. */
  title?: string;
};

const {main} = AppConfig.colors;

/** For a list's `refreshControl`: pull down to read it again. The list adds what a phone's own control needs. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PhonesRefreshControl {...props} colors={[main]} tintColor={main} titleColor={main} />
);
