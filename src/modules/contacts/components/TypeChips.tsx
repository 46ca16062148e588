import {StyleSheet, View} from 'react-native';

import type {Id} from '#/core/utils/values';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {TagButton} from '#/ui-kit/TagButton';

type TypeChipsProps = {
  title: string;
  types: {id: Id; name: string; label: string}[];
  /** Name of the chosen type. */
  selected?: string;
  onChange: (name: string) => void;
};

/** The types of an e-mail, phone or address. The site takes them by name. */
export const TypeChips = ({title, types, selected, onChange}: TypeChipsProps) => (
  <>
    <FieldTitle>{title}</FieldTitle>
    <View style={styles.chips}>
      {types.map(({id, name, label}) => (
        <TagButton
          key={id}
          itemId={id}
          itemName={name}
          itemLabel={label}
          selected={name === selected}
          onPress={onChange}
        />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({chips: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4}});
