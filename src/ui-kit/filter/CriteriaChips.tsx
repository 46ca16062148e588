import {StyleSheet, View} from 'react-native';

import {sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ImageButton} from '#/ui-kit/buttons/ImageButton';
import {RoundButtonItem} from '#/ui-kit/buttons/RoundButtonItem';
import {TagButton} from '#/ui-kit/buttons/TagButton';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';

type CriteriaChipsProps = {
  title: string;
  /** All options that can be chosen. */
  options: {id: Id; title: string}[];
  chosen: Id[];
  onChange: (chosen: Id[]) => void;
  /** Opens the page on which more can be chosen. */
  onAdd: () => void;
  /** The name of the button for `onAdd`, for screen readers. */
  addLabel: string;
  addTestID?: string;
  /** Whether a press anywhere on a chip removes it, not only on its icon. For choices that are confirmed first. */
  isChipPressable?: boolean;
};

/** The chosen criteria of a kind, which can be removed, and a button to add others. */
export const CriteriaChips = (props: CriteriaChipsProps) => {
  const {title, options, chosen, onChange, onAdd, addLabel, addTestID, isChipPressable} = props;
  return (
    <>
      <FieldTitle>{title}</FieldTitle>
      <View style={styles.chips}>
        {(options.length ? chosen : []).map((id) => {
          // A criterion that the site no longer lists still narrows the list, so show its id to let the user remove it.
          const name = options.find((option) => sameId(option.id, id))?.title ?? `#${id}`;
          const remove = () => onChange(chosen.filter((other) => other !== id));
          return isChipPressable ? (
            <RoundButtonItem key={id} title={name} selected onPress={remove} />
          ) : (
            <TagButton key={id} itemLabel={name} selected clearButton onPress={remove} />
          );
        })}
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
};

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginHorizontal: -4},
  add: {width: 32, height: 32, margin: 4, borderRadius: 16},
});
