import {StyleSheet, View} from 'react-native';

import {sameId, type Id} from '#/core/utils/values';
import {TagButton} from '#/ui-kit/buttons/TagButton';

import {FieldTitle} from './FieldTitle';

type ChoiceChipsProps<Value extends Id> = {
  title: string;
  options: {value: Value; label: string}[];
  chosen?: Id;
  onChange: (value: Value) => void;
};

/** A choice between a few options, all of them visible. */
export const ChoiceChips = <Value extends Id>({title, options, chosen, onChange}: ChoiceChipsProps<Value>) => (
  <>
    <FieldTitle>{title}</FieldTitle>
    <View role="radiogroup" aria-label={title} style={styles.chips}>
      {options.map(({value, label}) => (
        <TagButton
          key={value}
          itemName={value}
          itemLabel={label}
          selected={sameId(value, chosen)}
          isRadio
          onPress={onChange}
        />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  // Reserves space for a line until the options are loaded.
  chips: {minHeight: 48, flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4},
});
