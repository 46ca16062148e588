/*
 * Lays out the app's icons in sheets with their names below, split by the background they need.
 * The names come from the icon record and the top bar's drawings, so a new icon shows up here
 * without an edit.
 */
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import * as topBarDrawings from '#/icons/drawings/topBar';
import {Icons, type IconName} from '#/icons/Icons';
import {CheckedImage} from '#/icons/pictures/CheckedImage';
import {Text} from '#/ui-kit/Text';

import type {Example} from '../Example';

/** White icons, which need the top bar's colour behind them. */
const topBarNames = ['Fernhop', ...Object.keys(topBarDrawings)] as IconName[];

/**
 * Reads only the names; the drawings are looked up when a sheet renders. The logo is left out
 * because it has an example of its own, at a width that no cell could hold.
 */
const otherNames = (Object.keys(Icons) as IconName[])
  .filter((name) => !topBarNames.includes(name) && name !== 'LogoFernhop')
  .sort();

/**
 * Cells take a quarter of the width, so four fit in a row.
 */
const IconSheet = ({names, color}: {names: IconName[]; color: string}) => (
  <View style={styles.sheet}>
    {names.map((name) => {
      // The capital letter matters: JSX takes a lower-case tag for a built-in element.
      const Icon = Icons[name];
      return (
        <View key={name} style={styles.cell}>
          <View style={styles.icon}>
            <Icon />
          </View>
          <Text numberOfLines={2} style={[styles.name, {color}]}>
            {name}
          </Text>
        </View>
      );
    })}
  </View>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  sheet: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8},
  cell: {width: '25%', minHeight: 84, padding: 2, alignItems: 'center'},
  icon: {height: 48, justifyContent: 'center'},
  name: {fontSize: 10, textAlign: 'center'},
});

export const examples: Example[] = [
  {name: 'Icons, top bar', inTopBar: true, Component: () => <IconSheet names={topBarNames} color={colors.whiteText} />},
  {name: 'Icons', Component: () => <IconSheet names={otherNames} color={colors.primaryText} />},
  {name: 'LogoFernhop', inTopBar: true, Component: () => <Icons.LogoFernhop width={257} height={65} />},
  {name: 'CheckedImage', Component: () => <CheckedImage width={64} height={64} />},
];
