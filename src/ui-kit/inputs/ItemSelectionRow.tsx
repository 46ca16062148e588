import {useEffect} from 'react';

import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {useLatest} from '#/ui-kit/useLatest';

import {RadioButtonsScreen} from './RadioButtonsScreen';

type ItemSelectionRowProps<Value> = {
  title: string;
  values: Value[];
  /** A label for each value, in the same order. */
  i18nLabels: MessageKey[];
  selectedIndex: number;
  /** Called when a value other than the current one is chosen. */
  onItemSelected: (value: Value, index: number) => void;
  /** The page that the chooser is pushed from. */
  componentId: PageId;
  testID?: string;
};

/** A setting with its current value. It opens the chooser, whose mark moves once the parent has accepted the choice. */
export const ItemSelectionRow = <Value,>(props: ItemSelectionRowProps<Value>) => {
  const {title, values, i18nLabels, selectedIndex, onItemSelected, componentId, testID} = props;
  const label = i18nLabels[selectedIndex];

  useEffect(() => RadioButtonsScreen.updateSelectedIndex(selectedIndex), [selectedIndex]);

  // The chooser keeps the callback it was opened with, which therefore has to see the latest `selectedIndex`.
  const select = useLatest((value: Value, index: number) => {
    if (index !== selectedIndex) onItemSelected(value, index);
  });

  return (
    <ArrowRow
      testID={testID}
      title={title}
      subtitle={label && t(label)}
      onPress={() =>
        NavigationService.pushScreen(componentId, 'global.RadioButtonsScreen', {
          passProps: {title, selectedIndex, values, i18nLabels, onItemSelected: select},
        })
      }
    />
  );
};
