import {RefreshControl as PhonesRefreshControl} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';

export type RefreshControlProps = {
  refreshing: boolean;
  /** Called when the user has pulled the list down. */
  onRefresh: () => void;
  /** Describes the action if it isn't refreshing the list. Not shown on Android. */
  title?: string;
};

const {main} = AppConfig.colors;

/** For a list's `refreshControl`: pull down to refresh. The list adds the props that the native control needs. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PhonesRefreshControl {...props} colors={[main]} tintColor={main} titleColor={main} />
);
