import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {engine, usePage, type Page} from '#/core/navigation/engine';
import {pagesBelow} from '#/core/navigation/layout';
import {NavigationService} from '#/core/navigation/NavigationService';
import {PageRoot} from '#/core/navigation/pageContext';
import type {PageId} from '#/core/navigation/types';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {usePermissionAndSystem, type PermissionAndSystemProps} from '#/ui-kit/status/PermissionAndSystem';

import {LazyScreen} from './LazyScreen';
import {PageErrorBoundary} from './PageErrorBoundary';
import {TopBar} from './TopBar';

const valueFor = <T,>(value: T | ((props: object) => T) | undefined, props: object): T | undefined =>
  typeof value === 'function' ? (value as (props: object) => T)(props) : value;

/** Returns the screen to show instead of this one, if the site is too old or the user lacks the permission. */
const findSubstitute = (page: Page, session: PermissionAndSystemProps) => {
  const screen = NavigationService.getScreen(page.screenId);
  const props = {...page.props, ...session};
  const version = valueFor(screen?.extensionVersion, props);
  if (version && !QuilleryUtils.isExtensionVersion(version, session.system)) return 'updateExtension';
  const permission = valueFor(screen?.extensionPermission, props);
  if (permission && !QuilleryUtils.isPermission(permission, session.permission)) return 'noPermission';
  return undefined;
};

const featureOf = ({screenId}: Page) => screenId.slice(0, screenId.lastIndexOf('.'));

/** Returns the pages of the same feature that led to this one. */
const originsOf = (page: Page) =>
  pagesBelow(engine.getLayout(), page.id)
    .flatMap((id) => engine.getPage(id) ?? [])
    .filter((other) => featureOf(other) === featureOf(page));

const Screen = ({page}: {page: Page}) => {
  const session = usePermissionAndSystem();
  // Read once, as they are no longer known while the page is closing.
  const [origins] = useState(() => originsOf(page));
  const entry = NavigationService.getScreen(page.screenId);
  if (!entry) return null;

  // If the permission to see a list is withdrawn while one of its records is open, the record is hidden, too.
  const substitute = [page, ...origins].map((other) => findSubstitute(other, session)).find(Boolean);
  return (
    <PageErrorBoundary>
      {/* The key starts a new screen when the permission is granted or withdrawn while the page is open. */}
      <LazyScreen
        key={substitute}
        entry={substitute ? NavigationService.globalScreens[substitute] : entry}
        screenProps={{...page.props, ...session, componentId: page.id}}
      />
    </PageErrorBoundary>
  );
};

/** One page: its top bar, which is there from the first frame, and its screen. Overlays and locks have no top bar. */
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
