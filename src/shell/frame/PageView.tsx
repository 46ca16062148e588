import {StyleSheet, View} from 'react-native';

import {usePage, type Page} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {PageRoot} from '#/core/navigation/pageContext';
import type {PageId, ScreenEntry} from '#/core/navigation/types';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {usePermissionAndSystem, type PermissionAndSystemProps} from '#/ui-kit/PermissionAndSystem';

import {LazyScreen} from './LazyScreen';
import {PageErrorBoundary} from './PageErrorBoundary';
import {TopBar} from './TopBar';

const valueFor = <T,>(value: T | ((props: object) => T) | undefined, props: object): T | undefined =>
  typeof value === 'function' ? (value as (props: object) => T)(props) : value;

/** Which screen stands in this one's place, because the site is too old or the user lacks the right. */
const findSubstitute = (screen: ScreenEntry, props: PermissionAndSystemProps) => {
  const version = valueFor(screen.extensionVersion, props);
  if (version && !QuilleryUtils.isExtensionVersion(version, props.system)) return 'updateExtension';
  const permission = valueFor(screen.extensionPermission, props);
  if (permission && !QuilleryUtils.isPermission(permission, props.permission)) return 'noPermission';
  return undefined;
};

const Screen = ({page}: {page: Page}) => {
  const session = usePermissionAndSystem();
  const entry = NavigationService.getScreen(page.screenId);
  if (!entry) return null;

  const props = {...page.props, ...session, componentId: page.id};
  const substitute = findSubstitute(entry, props);
  return (
    <PageErrorBoundary>
      {/* The key: when the right comes or goes while the page stands, another screen begins there. */}
      <LazyScreen
        key={substitute}
        entry={substitute ? NavigationService.globalScreens[substitute] : entry}
        screenProps={props}
      />
    </PageErrorBoundary>
  );
};

/** One page: its top bar, which stands from the first frame, and its screen. Overlays and locks are bare. */
export const PageView = ({id, isBare = false}: {id: PageId; isBare?: boolean}) => {
  const page = usePage(id);
  if (!page) return null;

  return (
    <View
      style={[styles.fill, !isBare && {backgroundColor: page.options.layout?.backgroundColor}]}
      pointerEvents={isBare ? 'box-none' : 'auto'}
      testID={`page-${page.screenId}`}
    >
      <PageRoot id={id}>
        {!isBare && page.options.topBar?.visible !== false && <TopBar page={page} />}
        <Screen page={page} />
      </PageRoot>
    </View>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
