import {sameId, type Id} from '#/core/utils/values';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';

import {toggled} from './Checklist';

type CheckboxRowsProps<Value> = {
  options: {id: Value; title: string}[];
  chosen: Value[];
  onChange: (chosen: Value[]) => void;
};

/** The checkboxes of a filter with few options, shown on the filter page itself. */
export const CheckboxRows = <Value extends Id>({options, chosen, onChange}: CheckboxRowsProps<Value>) =>
  options.map(({id, title}) => (
    <CheckboxRow
      key={id}
      id={id}
      title={title}
      checked={chosen.some((other) => sameId(other, id))}
      onPress={() => onChange(toggled(chosen, id))}
    />
  ));
