/*
 * Exports two examples of a tab view over the same pair of plain screens, one starting on the
 * first tab in a forced Android look, one on the second tab with long titles.
 */
import {StyleSheet, View} from 'react-native';

import {TabView} from '#/ui-kit/tabs/TabView';
import {Text} from '#/ui-kit/Text';

import type {Example} from '../Example';
import {samples} from '../samples';

const Page = ({text, colour}: {text: string; colour: string}) => (
  <View style={[styles.page, {backgroundColor: colour}]}>
    <Text>{text}</Text>
  </View>
);

/**
 * The order must match the titles below. These elements are created while the module loads, but
 * `Page` runs only when rendered, so `styles` at the end of the file is set by then.
 */
const screens = [
  <Page key="new" text="The new ones" colour="#eef6ee" />,
  <Page key="done" text="The completed ones" colour="#f6eeee" />,
];

export const examples: Example[] = [
  {
    name: 'TabView',
    height: 220,
    Component: () => <TabView titles={['New', 'Completed']} screens={screens} useAndroidTabsOnIOS />,
  },
  {
    name: 'TabView, second tab first',
    height: 160,
    Component: () => <TabView titles={[samples.longWord, samples.ukrainian]} screens={screens} selectedIndex={1} />,
  },
];

const styles = StyleSheet.create({page: {flex: 1, padding: 16}});
