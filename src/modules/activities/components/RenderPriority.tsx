import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Chip} from '#/ui-kit/buttons/Chip';
import {PriorityDot} from '#/ui-kit/status/PriorityDot';
import {Text} from '#/ui-kit/Text';

import type {ActivityPriority} from '../types';

type RenderPriorityProps = {item: ActivityPriority; selected: boolean; onPress: (name: string) => void};

/** A radio button for a priority. */
export const RenderPriority = ({item: {name, label}, selected, onPress}: RenderPriorityProps) => (
  <Chip choice="radio" selected={selected} onPress={() => onPress(name)} testID={`RenderPriority.${name}`}>
    <PriorityDot name={name} testID="RenderPriority.dot" />
    <Text style={[styles.label, selected && styles.selected]} testID="RenderPriority.label">
      {label}
    </Text>
  </Chip>
);

const styles = StyleSheet.create({
  label: {marginLeft: 6, fontSize: 14, color: AppConfig.colors.textFieldLabel},
  selected: {color: AppConfig.colors.primaryText},
});
