import {useDispatch} from 'react-redux';

import {useAppSelector} from '#/core/store/useAppSelector';
import {Container} from '#/ui-kit/Container';
import {RadioButtonRow} from '#/ui-kit/inputs/RadioButtonRow';

import {Actions} from '../actions';
import {useMainTabLabels} from '../components/useMainTabLabels';
import {Selectors} from '../slice';

/** Selects the tab that the app opens with, from the next start on. */
export default function TabSelect() {
  const dispatch = useDispatch();
  const selected = useAppSelector(Selectors.startAppTab);
  const labels = useMainTabLabels();

  return (
    <Container testID="TabSelectScreen" accessibilityRole="radiogroup">
      {labels.map((label, index) => (
        <RadioButtonRow
          key={label}
          id={index}
          title={label}
          checked={index === selected}
          onPress={() => dispatch(Actions.setStartTab(index))}
        />
      ))}
    </Container>
  );
}
