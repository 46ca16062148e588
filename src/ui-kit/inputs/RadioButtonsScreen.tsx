import {useEffect, useState} from 'react';

import {t, type MessageKey} from '#/core/i18n/t';
import {useTopBar} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {Container} from '#/ui-kit/Container';

import {RadioButtonRow} from './RadioButtonRow';

type RadioButtonsScreenProps = ScreenProps & {
  title: string;
  selectedIndex: number;
  values: unknown[];
  i18nLabels: MessageKey[];
  /** Called with one of `values`. */
  onItemSelected: (value: any, index: number) => void;
};

/** Moves the mark of the chooser that is open. */
let showSelected: ((index: number) => void) | undefined;

/** A page to choose one of several values. It stays open, and its mark moves once the caller accepts the choice. */
export const RadioButtonsScreen = (props: RadioButtonsScreenProps) => {
  const {componentId, title, values, i18nLabels, onItemSelected} = props;
  const [selectedIndex, setSelectedIndex] = useState(props.selectedIndex);
  useTopBar(componentId, {title});

  useEffect(() => {
    showSelected = setSelectedIndex;
    return () => {
      if (showSelected === setSelectedIndex) showSelected = undefined;
    };
  }, []);

  return (
    <Container accessibilityRole="radiogroup">
      {values.map((value, index) => (
        <RadioButtonRow
          key={i18nLabels[index]}
          id={index}
          title={t(i18nLabels[index])}
          checked={index === selectedIndex}
          onPress={() => onItemSelected(value, index)}
        />
      ))}
    </Container>
  );
};

RadioButtonsScreen.updateSelectedIndex = (index: number) => showSelected?.(index);

export default RadioButtonsScreen;
