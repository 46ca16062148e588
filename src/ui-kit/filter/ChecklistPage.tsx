import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import type {FetchState} from '#/ui-kit/status/FetchStatus';
import {PagePlaceholder} from '#/ui-kit/status/PagePlaceholder';
import {textButton} from '#/ui-kit/topBar/textButton';

import {Checklist, toggled, type ChecklistOption} from './Checklist';

type ChecklistPageProps = {
  componentId: PageId;
  options: ChecklistOption[];
  /** The initial selection. An entry that is no longer an option stays selected. */
  chosen: Id[];
  /** Called once, when the user presses Done. */
  onChoose: (chosen: Id[]) => void;
  whenEmpty: {title: string; subtitle: string};
  /** The state of the request for the options. */
  request: FetchState;
  testID: string;
};

/** A modal to select any of many options. */
export const ChecklistPage = (props: ChecklistPageProps) => {
  const {componentId, options, onChoose, whenEmpty, request, testID} = props;
  const [chosen, setChosen] = useState(props.chosen);

  useTopBar(componentId, {
    leftButtons: [textButton('cancel', t('common.cancel'), `${testID}.cancelButton`)],
    rightButtons: [textButton('done', t('common.done'), `${testID}.doneButton`)],
  });
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'done') onChoose(chosen);
    void NavigationService.dismissModal(componentId);
  });

  if (!options.length) {
    return <PagePlaceholder request={request} empty={<EmptyScreenState svg="searchEmpty" {...whenEmpty} />} />;
  }
  return (
    <Container safeArea testID={testID}>
      <Checklist options={options} chosen={chosen} onToggle={(id) => setChosen((before) => toggled(before, id))} />
    </Container>
  );
};
