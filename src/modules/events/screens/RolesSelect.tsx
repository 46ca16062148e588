import {useState} from 'react';

import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {CheckboxRows} from '#/ui-kit/filter/CheckboxRows';
import {FilterPage} from '#/ui-kit/filter/FilterPage';

type RolesSelectProps = ScreenProps & {
  /** Values of the roles chosen so far. */
  participantRolesFromRegister?: string[];
  onRolesChoose: (roles: string[]) => void;
  onRolesClear: () => void;
};

/** Chooses one or more roles for the people being registered. */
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
      <CheckboxRows
        options={Object.values(roles)
          .sort((a, b) => Number(a.value) - Number(b.value))
          .map(({value, label}) => ({id: value, title: label}))}
        chosen={chosen}
        onChange={setChosen}
      />
    </FilterPage>
  );
}
