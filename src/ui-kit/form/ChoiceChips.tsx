import {StyleSheet, View} from 'react-native';

import {sameId, type Id} from '#/core/utils/values';
import {TagButton} from '#/ui-kit/TagButton';

import {FieldTitle} from './FieldTitle';

type ChoiceChipsProps<Value extends Id> = {
  title: string;
  options: {value: Value; label: string}[];
  chosen?: Id;
  onChange: (value: Value) => void;
};

/** A choice between few options, all of them to be seen at once. */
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
  // A line has its room before a slow site has told the options.
  chips: {minHeight: 48, flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4},
});
