import {idsOf} from '#/core/store/pagedList';
import {keyedBy} from '#/core/utils/keyedBy';
import {sameId, type Id} from '#/core/utils/values';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';
import {LongList} from '#/ui-kit/lists/LongList';

export type ChecklistOption = {id: Id; title: string};

type ChecklistProps = {
  options: ChecklistOption[];
  /** The options that match a search. With unchanged `options`, the remaining rows aren't re-rendered. */
  found?: ChecklistOption[];
  chosen: Id[];
  /** Called with the pressed option's own id. */
  onToggle: (id: Id) => void;
};

export const toggled = <Value extends Id>(chosen: Value[], id: Value): Value[] => {
  const others = chosen.filter((other) => !sameId(other, id));
  return others.length < chosen.length ? others : [...chosen, id];
};

/** A list with any number of checkboxes. */
export const Checklist = ({options, found = options, chosen, onToggle}: ChecklistProps) => {
  const byId = keyedBy(options, 'id');
  const chosenIds = new Set(chosen.map(String));
  return (
    <LongList
      ids={idsOf(found)}
      keyboardDismissMode="on-drag"
      // These rows are rendered quickly. With fewer at a time, fast scrolling would have to wait for them.
      maxToRenderPerBatch={16}
      renderRow={(key) => {
        const {id, title} = byId[key];
        return <CheckboxRow id={id} title={title} checked={chosenIds.has(key)} onPress={onToggle} />;
      }}
    />
  );
};
