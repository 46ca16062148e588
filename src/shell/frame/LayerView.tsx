import {startTransition, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

import {engine, useAskingPages, usePage} from '#/core/navigation/engine';
import type {Layer} from '#/core/navigation/layout';
import {NavigationService} from '#/core/navigation/NavigationService';
import {SheetGround} from '#/core/navigation/pageContext';
import type {PageId} from '#/core/navigation/types';

import {covered} from './covered';
import {loadNextScreens} from './LazyScreen';
import {PageView} from './PageView';
import {Pile} from './Pile';
import {SideMenu} from './SideMenu';
import {TabBar} from './TabBar';

/** The tabs that aren't shown yet wait until the first one stands, then come too: they listen for deep links. */
const OTHER_TABS_AFTER_MS = 1500;

/** They stand beside the main tabs, and open without a connection too. */
const MENUS = ['more.DrawerMenu', NavigationService.MORE_SCREEN_ID];

/** An iPhone reports pages too that the app itself has taken away: then nothing is left to do. */
const onDismissed = (id: PageId) => {
  if (engine.getPage(id)) void NavigationService.popScreen(id);
};

const Stack = ({pages}: {pages: PageId[]}) => {
  const asking = useAskingPages(pages);
  return (
    <Pile ids={pages} canSwipeBack={(id) => !asking.includes(id)} onDismissed={onDismissed}>
      {(id) => <PageView id={id} />}
    </Pile>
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
    // In small steps: drawn at one go, the lists would hold up a tap.
    startTransition(() => setAllShown(true));
  });
  useEffect(() => {
    const timer = setTimeout(() => void showAll(), OTHER_TABS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <SheetGround shown={top}>
      {/* The phone's bar lies below the tabs, not below their pages. */}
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
    </SheetGround>
  );
};

/** A root or a modal with its stack of pages, or its tabs, and the side menu where there is one. */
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
