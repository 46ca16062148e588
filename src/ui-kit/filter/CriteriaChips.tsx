import {StyleSheet, View} from 'react-native';

import {sameId, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {ImageButton} from '#/ui-kit/ImageButton';
import {RoundButtonItem} from '#/ui-kit/RoundButtonItem';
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
  /** A press anywhere on a chip takes it away, not only one on its mark: for choices about which the user is asked first. */
  areWhole?: boolean;
};

/** Several criteria of a kind: each can be taken away, and a button adds others. */
export const CriteriaChips = (props: CriteriaChipsProps) => {
  const {title, options, chosen, onChange, onAdd, addLabel, addTestID, areWhole} = props;
  return (
    <>
      <FieldTitle>{title}</FieldTitle>
      <View style={styles.chips}>
        {(options.length ? chosen : []).map((id) => {
          // What the site no longer lists still narrows the filter: its number stands for it, to be taken away.
          const name = options.find((option) => sameId(option.id, id))?.title ?? `#${id}`;
          const remove = () => onChange(chosen.filter((other) => other !== id));
          return areWhole ? (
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
