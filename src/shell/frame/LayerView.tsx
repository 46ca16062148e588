import {startTransition, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

import {engine, usePage, usePagesHandlingBack} from '#/core/navigation/engine';
import type {Layer} from '#/core/navigation/layout';
import {NavigationService} from '#/core/navigation/NavigationService';
import {LayerHost} from '#/core/navigation/pageContext';
import type {PageId} from '#/core/navigation/types';

import {covered} from './covered';
import {loadNextScreens} from './LazyScreen';
import {PageStack} from './PageStack';
import {PageView} from './PageView';
import {SideMenu} from './SideMenu';
import {TabBar} from './TabBar';

/** Delay before the other tabs are rendered, too. They need to be, as they listen for deep links. */
const OTHER_TABS_AFTER_MS = 1500;

/** Menus beside the main tabs. Their code is loaded early, so that they also open offline. */
const MENUS = ['more.DrawerMenu', NavigationService.MORE_SCREEN_ID];

/** iPhones also report pages that the app itself has removed; those are ignored. */
const onDismissed = (id: PageId) => {
  if (engine.getPage(id)) void NavigationService.popScreen(id);
};

const Stack = ({pages}: {pages: PageId[]}) => {
  const asking = usePagesHandlingBack(pages);
  return (
    <PageStack ids={pages} canSwipeBack={(id) => !asking.includes(id)} onDismissed={onDismissed}>
      {(id) => <PageView id={id} />}
    </PageStack>
  );
};

const Tabs = ({layer: {stacks, selected, menu, tabs = []}}: {layer: Layer}) => {
  const [shown, setShown] = useState([selected]);
  const [allShown, setAllShown] = useState(false);
  const insets = useSafeAreaInsets();
  const top = stacks[selected].at(-1) ?? '';
  const hasBar = usePage(top)?.options.bottomTabs?.visible !== false;
  if (!shown.includes(selected)) setShown([...shown, selected]);

  const showAll = useEffectEvent(async () => {
    const screens = stacks.flatMap((pages) => engine.getPage(pages[0])?.screenId ?? []);
    await loadNextScreens(menu ? [...screens, ...MENUS] : screens);
    // Rendered in small steps, as rendering all lists at once would delay taps.
    startTransition(() => setAllShown(true));
  });
  useEffect(() => {
    const timer = setTimeout(() => void showAll(), OTHER_TABS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <LayerHost shown={top}>
      {/* The phone's bottom inset is below the tab bar, not below the tabs' pages. */}
      <SafeAreaInsetsContext.Provider value={hasBar ? {...insets, bottom: 0} : insets}>
        <View style={styles.fill}>
          {stacks.map((pages, i) => {
            const isSelected = i === selected;
            return (
              <View key={i} style={isSelected ? styles.fill : covered} aria-hidden={!isSelected}>
                {(allShown || shown.includes(i)) && pages.length > 0 && <Stack pages={pages} />}
              </View>
            );
          })}
        </View>
      </SafeAreaInsetsContext.Provider>
      {hasBar && <TabBar tabs={tabs} selected={selected} onPress={(index) => NavigationService.pressTab(index)} />}
    </LayerHost>
  );
};

/** A root or a modal with its stack of pages or its tabs, and its side menu if it has one. */
export const LayerView = ({layer, menuOpen}: {layer: Layer; menuOpen: boolean}) => {
  const {menu, tabs, stacks} = layer;
  const content = tabs ? <Tabs layer={layer} /> : <Stack pages={stacks[0]} />;
  if (!menu) return content;
  return (
    <SideMenu
      isOpen={menuOpen}
      onChange={(visible) => void NavigationService.toggleDrawer({visible})}
      menu={<PageView id={menu} isBare />}
    >
      {content}
    </SideMenu>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
