import {useAppSelector} from '#/core/store/useAppSelector';
import {ChoiceChips} from '#/ui-kit/form/ChoiceChips';

type LocationTypesProps = {title: string; selected?: string; onChange: (name: string) => void};

/** Chooses the type of an e-mail or address: home, work … */
export const LocationTypes = ({selected, ...props}: LocationTypesProps) => {
  const types = useAppSelector(({global}) => global.addressTypes);
  const options = types.map(({name, display_name}) => ({value: name, label: display_name}));
  return <ChoiceChips {...props} options={options} chosen={selected} />;
};
