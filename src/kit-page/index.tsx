/*
 * Renders the kit page: a menu of languages and groups above the examples of the chosen group.
 * Groups become lazy components when the module loads, and their code is fetched when one is first
 * rendered, with an indicator in the meantime. Nothing is drawn until the fonts and the first
 * catalogue are there. Examples share one sample store, and each is drawn in a labelled frame.
 */
import {lazy, Suspense, useEffect, useState, type ComponentType} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {loadCatalogue, switchLanguage} from '#/core/i18n/catalogue';
import type {LanguageCode} from '#/core/i18n/languages';
import {sharedCode} from '#/platform/sharedCode';
import {loadFonts, loadOtherFonts} from '#/shell/start/fonts';
import {sampleStore} from '#/testing/sampleStore';
import {TagButton} from '#/ui-kit/buttons/TagButton';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {Text} from '#/ui-kit/Text';

import type {Example} from './Example';
import {groups} from './groups';

const languages: LanguageCode[] = ['en', 'de', 'uk'];
const store = sampleStore();

/**
 * `lazy` expects a module with a default export, so the loaded list is wrapped into a component
 * that returns one frame per example. The names serve as keys and must be unique within a group.
 */
const makePage = (load: () => Promise<{examples: Example[]}>) =>
  lazy(async () => {
    const {examples} = await load();
    return {default: () => examples.map((example) => <ExampleFrame key={example.name} {...example} />)};
  });

/**
 * Built once, outside `App`. A lazy component created during rendering would be a new type each
 * time, and React would drop the examples' state and show the fallback again.
 */
const pages: Record<string, ComponentType> = Object.fromEntries(
  Object.entries(groups).map(([name, load]) => [name, makePage(load)]),
);

/** Shows every component of the kit in its states, for developers: `npm run kit`. */
export const App = () => {
  // Undefined until the first catalogue has loaded, which also serves as the sign that the page
  // may be drawn.
  const [language, setLanguage] = useState<LanguageCode>();
  const [group, setGroup] = useState(Object.keys(groups)[0]);

  // The order matters: the language is switched first, then its catalogue is awaited, and only
  // then does the state change. Setting the state earlier would render the examples before their
  // texts are loaded.
  const changeLanguage = async (code: LanguageCode) => {
    switchLanguage(code);
    await loadCatalogue();
    setLanguage(code);
  };
  useEffect(() => {
    sharedCode.fetchWithNextScreen();
    void Promise.all([loadFonts(), loadOtherFonts()]).then(() => changeLanguage('en'));
  }, []);

  if (!language) return null;
  // The element below is keyed by language, so a change of language mounts the group anew and
  // texts are read again. State inside the examples, such as a chosen option, is lost with it.
  const Page = pages[group];
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <View testID="kit.menu" style={styles.menu}>
          {languages.map((code) => (
            <TagButton
              key={code}
              itemName={code}
              itemLabel={code}
              selected={code === language}
              isRadio
              onPress={changeLanguage}
            />
          ))}
          {Object.keys(groups).map((name) => (
            <TagButton
              key={name}
              itemName={name}
              itemLabel={name}
              selected={name === group}
              isRadio
              onPress={setGroup}
            />
          ))}
        </View>
        <ScrollView testID="kit.examples">
          <Suspense fallback={<ActivityIndicator style={styles.waiting} />}>
            <Page key={language} />
          </Suspense>
        </ScrollView>
      </SafeAreaProvider>
    </Provider>
  );
};

/**
 * `Component` is rendered as an element and not called, so an example may use hooks of its own.
 * Without a `height` the frame grows with its content; examples that fill their parent with `flex:
 * 1` need one.
 */
const ExampleFrame = ({name, Component, height, inTopBar}: Example) => (
  <View testID="kit.example" style={styles.example}>
    <Text style={styles.name}>{name}</Text>
    <View style={[{height}, inTopBar && styles.topBar]}>
      <Component />
    </View>
  </View>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  menu: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderBottomWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
  waiting: {margin: 32, alignSelf: 'center'},
  example: {marginBottom: 24, backgroundColor: colors.background},
  name: {padding: 6, fontSize: 12, color: colors.primaryText, backgroundColor: '#FFF3C4'},
  topBar: {
    minHeight: 56,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    backgroundColor: colors.main,
  },
});
