import {idsOf} from '#/core/store/pagedList';
import {keyedBy} from '#/core/utils/keyedBy';
import {sameId, type Id} from '#/core/utils/values';
import {CheckboxRow} from '#/ui-kit/CheckboxRow';
import {LongList} from '#/ui-kit/LongList';

export type ChecklistOption = {id: Id; title: string};

type ChecklistProps = {
  options: ChecklistOption[];
  /** Those of them that a search has left. The rows that stay aren't drawn again. */
  found?: ChecklistOption[];
  chosen: Id[];
  /** Gets the id that was pressed, as the option has it. */
  onToggle: (id: Id) => void;
};

export const toggled = <Value extends Id>(chosen: Value[], id: Value): Value[] => {
  const others = chosen.filter((other) => !sameId(other, id));
  return others.length < chosen.length ? others : [...chosen, id];
};

/** Any number of options, each on or off. */
export const Checklist = ({options, found = options, chosen, onToggle}: ChecklistProps) => {
  const byId = keyedBy(options, 'id');
  const chosenIds = new Set(chosen.map(String));
  return (
    <LongList
      ids={idsOf(found)}
      rowHeight={48}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      renderRow={(key) => {
        const {id, title} = byId[key];
        return <CheckboxRow id={id} title={title} checked={chosenIds.has(key)} onPress={onToggle} />;
      }}
    />
  );
};
