import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {sameId, type Id} from '#/core/utils/values';
import {CheckboxRow} from '#/ui-kit/CheckboxRow';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {LongList} from '#/ui-kit/LongList';
import {textButton} from '#/ui-kit/topBar/textButton';

type ChecklistPageProps = {
  componentId: PageId;
  options: {id: Id; title: string}[];
  /** What was chosen before. An entry that is no longer an option stays chosen. */
  chosen: Id[];
  /** Called once, when the user is done. */
  onChoose: (chosen: Id[]) => void;
  whenEmpty: {title: string; subtitle: string};
  testID: string;
};

/** A modal to choose some of many. */
export const ChecklistPage = (props: ChecklistPageProps) => {
  const {componentId, options, onChoose, whenEmpty, testID} = props;
  const [chosen, setChosen] = useState(props.chosen);

  useTopBar(componentId, {
    leftButtons: [textButton('cancel', t('common.cancel'), `${testID}.cancelButton`)],
    rightButtons: [textButton('done', t('common.done'), `${testID}.doneButton`)],
  });
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'done') onChoose(chosen);
    void NavigationService.dismissModal(componentId);
  });

  const toggle = (id: Id) =>
    setChosen((before) => {
      const others = before.filter((other) => !sameId(other, id));
      return others.length < before.length ? others : [...before, id];
    });

  if (!options.length) return <EmptyScreenState svg="searchEmpty" {...whenEmpty} />;
  const byId = new Map(options.map((option) => [String(option.id), option]));
  return (
    <Container safeArea testID={testID}>
      <LongList
        ids={[...byId.keys()]}
        rowHeight={48}
        renderRow={(key) => {
          const {id, title} = byId.get(key)!;
          return (
            <CheckboxRow id={id} title={title} checked={chosen.some((other) => sameId(other, id))} onPress={toggle} />
          );
        }}
      />
    </Container>
  );
};
