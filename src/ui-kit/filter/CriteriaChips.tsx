import {StyleSheet, View} from 'react-native';

import {sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {ImageButton} from '#/ui-kit/ImageButton';
import {TagButton} from '#/ui-kit/TagButton';

type CriteriaChipsProps = {
  title: string;
  /** Everything that can be chosen. */
  options: {id: Id; title: string}[];
  chosen: Id[];
  onChange: (chosen: Id[]) => void;
  /** Lets the user choose more. */
  onAdd: () => void;
  /** What a screen reader calls the button for it. */
  addLabel: string;
  addTestID?: string;
};

/** Several criteria of a kind: each can be taken away, and a button adds others. */
export const CriteriaChips = ({title, options, chosen, onChange, onAdd, addLabel, addTestID}: CriteriaChipsProps) => (
  <>
    <FieldTitle>{title}</FieldTitle>
    <View style={styles.chips}>
      {/* What the site no longer lists still narrows the filter: its number stands for it, to be taken away. */}
      {(options.length ? chosen : []).map((id) => (
        <TagButton
          key={id}
          itemId={id}
          itemLabel={options.find((option) => sameId(option.id, id))?.title ?? `#${id}`}
          selected
          clearButton
          onPress={() => onChange(chosen.filter((other) => other !== id))}
        />
      ))}
      <ImageButton
        source={Icons.SelectContact}
        onPress={onAdd}
        accessibilityLabel={addLabel}
        testID={addTestID}
        style={styles.add}
      />
    </View>
  </>
);

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: -4},
  add: {width: 32, height: 32, margin: 4, borderRadius: 16},
});
