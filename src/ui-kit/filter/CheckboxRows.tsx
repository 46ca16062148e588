import {sameId, type Id} from '#/core/utils/values';
import {CheckboxRow} from '#/ui-kit/CheckboxRow';

import {toggled, type ChecklistOption} from './Checklist';

type CheckboxRowsProps = {options: ChecklistOption[]; chosen: Id[]; onChange: (chosen: Id[]) => void};

/** A filter's few options of a kind, each on or off, in the page itself. */
export const CheckboxRows = ({options, chosen, onChange}: CheckboxRowsProps) =>
  options.map(({id, title}) => (
    <CheckboxRow
      key={id}
      id={id}
      title={title}
      checked={chosen.some((other) => sameId(other, id))}
      onPress={() => onChange(toggled(chosen, id))}
    />
  ));
