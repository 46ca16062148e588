import {useAppSelector} from '#/core/store/useAppSelector';

import {TypeChips} from './TypeChips';

type LocationTypesProps = {title: string; selected?: string; onChange: (name: string) => void};

/** Home, work …: what an e-mail or address is for. */
export const LocationTypes = (props: LocationTypesProps) => {
  const types = useAppSelector(({global}) => global.addressTypes);
  return <TypeChips {...props} types={types.map(({id, name, display_name}) => ({id, name, label: display_name}))} />;
};
