import {useState} from 'react';

import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {RR} from '#/core/utils/RR';
import {CheckboxRow} from '#/ui-kit/CheckboxRow';
import {FilterPage} from '#/ui-kit/filter/FilterPage';

type RolesSelectProps = ScreenProps & {
  /** Values of the roles chosen so far. */
  participantRolesFromRegister?: string[];
  onRolesChoose: (roles: string[]) => void;
  onRolesClear: () => void;
};

/** What somebody is to be at an event: one role or several. */
export default function RolesSelect(props: RolesSelectProps) {
  const {componentId, participantRolesFromRegister = [], onRolesChoose, onRolesClear} = props;
  const roles = useAppSelector(({events}) => events.participantRolesByValue);
  const [chosen, setChosen] = useState(participantRolesFromRegister);

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={chosen.length > 0}
      onApply={() => {
        const known = chosen.filter((value) => Object.hasOwn(roles, value));
        if (known.length) onRolesChoose(known);
      }}
      onClear={onRolesClear}
      testID="RolesSelect"
    >
      {Object.values(roles)
        .sort((a, b) => Number(a.value) - Number(b.value))
        .map(({value, label}) => (
          <CheckboxRow
            key={value}
            id={value}
            title={label}
            checked={chosen.includes(value)}
            onPress={(role) => setChosen(RR.toggleItem(role, chosen))}
          />
        ))}
    </FilterPage>
  );
}
