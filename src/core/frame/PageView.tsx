import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {usePage, type Page} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {PageRoot} from '#/core/navigation/pageContext';
import type {PageId, ScreenEntry} from '#/core/navigation/types';
import type {RootState} from '#/core/store/RootState';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';

import {LazyScreen} from './LazyScreen';
import {PageErrorBoundary} from './PageErrorBoundary';
import {TopBar} from './TopBar';

const valueFor = <T,>(value: T | ((props: object) => T) | undefined, props: object): T | undefined =>
  typeof value === 'function' ? (value as (props: object) => T)(props) : value;

/** The screen itself, or the one that stands in its place when the site is too old or the user lacks the right. */
const throughGates = (screen: ScreenEntry, props: {permission: any; system: any}): ScreenEntry => {
  const {updateExtension, noPermission} = NavigationService.globalScreens;
  const version = valueFor(screen.extensionVersion, props);
  if (version && !QuilleryUtils.isExtensionVersion(version, props.system)) return updateExtension;
  const permission = valueFor(screen.extensionPermission, props);
  if (permission && !QuilleryUtils.isPermission(permission, props.permission)) return noPermission;
  return screen;
};

/** A gate that opens or closes while the page stands puts another screen there, not the same one with other code. */
const nameEntry = (entry: ScreenEntry) =>
  Object.keys(NavigationService.globalScreens).find((name) => NavigationService.globalScreens[name] === entry) ?? 'own';

const Screen = ({page}: {page: Page}) => {
  const permission = useSelector((state: RootState) => state.global.permission);
  const system = useSelector((state: RootState) => state.global.system);
  const userContactId = useSelector((state: RootState) => state.auth.userId);
  const entry = NavigationService.screensById[page.screenId];
  if (!entry) return null;

  const props = {...page.props, permission, system, userContactId, componentId: page.id};
  const shown = throughGates(entry, props);
  return (
    <PageErrorBoundary>
      <LazyScreen key={nameEntry(shown)} entry={shown} screenProps={props} />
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
