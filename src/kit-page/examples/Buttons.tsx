/*
 * Shows the kit's buttons with short, Ukrainian and overlong titles, with and without icons,
 * selected and disabled. Nearly all share a handler from the samples, as only their looks matter
 * here. The filter row at the end is the exception: it keeps state, so that its two halves can be
 * switched.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {Icons} from '#/icons/Icons';
import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import {Button} from '#/ui-kit/buttons/Button';
import {ImageButton} from '#/ui-kit/buttons/ImageButton';
import {ImageButtonsPanel} from '#/ui-kit/buttons/ImageButtonsPanel';
import {MenuButton} from '#/ui-kit/buttons/MenuButton';
import {RoundButtonItem} from '#/ui-kit/buttons/RoundButtonItem';
import {TagButton} from '#/ui-kit/buttons/TagButton';
import {FilterButonsRow} from '#/ui-kit/filter/FilterButonsRow';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

export const examples: Example[] = [
  {name: 'Button', Component: () => <Button title={samples.ukrainian} onPress={nothing} />},
  {name: 'Button, primary', Component: () => <Button primary title={samples.ukrainian} onPress={nothing} />},
  {name: 'Button, primary, disabled', Component: () => <Button primary disabled title="Speichern" onPress={nothing} />},
  {name: 'Button, long', Component: () => <Button primary title={samples.longWord} onPress={nothing} />},
  {
    name: 'Button with an icon',
    // The last of the three has an icon but no title, so its accessibility label is the only text
    // a screen reader could announce.
    Component: () => (
      <>
        <Button icon={Icons.CheckIcon} title="Erledigt" onPress={nothing} />
        <Button icon={Icons.CheckIcon} title={samples.longWord} disabled onPress={nothing} />
        <Button icon={Icons.CheckIcon} accessibilityLabel="Erledigt" onPress={nothing} />
      </>
    ),
  },
  {
    name: 'MenuButton',
    // One entry has an icon and the other has none, which lets the start of their titles be
    // compared.
    Component: () => (
      <>
        <MenuButton icon={Icons.Notes} title={samples.ukrainian} onPress={nothing} />
        <MenuButton title={samples.longWord} onPress={nothing} />
      </>
    ),
  },
  {
    name: 'BorderButton',
    // Centring the items stops the column from stretching both buttons to its full width, so each
    // takes the width that its title needs.
    Component: () => (
      <View style={{padding: 8, gap: 16, alignItems: 'center'}}>
        <BorderButton title="Wiederholen" onPress={nothing} />
        <BorderButton title={samples.longWord} onPress={nothing} />
      </View>
    ),
  },
  {
    name: 'ImageButton',
    // These buttons show no text, hence a label for each. The second adds the disabled look beside
    // the enabled one.
    Component: () => (
      <View style={{flexDirection: 'row', gap: 16, padding: 8}}>
        <ImageButton source={Icons.BorderEmail} accessibilityLabel="E-Mail" onPress={nothing} />
        <ImageButton source={Icons.SendMessage} accessibilityLabel="Senden" onPress={nothing} disabled />
      </View>
    ),
  },
  {
    name: 'ImageButtonsPanel',
    // Each entry pairs a key with an icon, and one handler serves the whole panel.
    Component: () => (
      <ImageButtonsPanel
        buttons={[
          {key: 'phone', image: Icons.BorderPhone},
          {key: 'email', image: Icons.BorderEmail},
        ]}
        onPress={nothing}
      />
    ),
  },
  {
    name: 'RoundButtonItem',
    // The first two differ only in being selected and have no handler. The last has an empty
    // title, which shows what remains of the item without text. Wrapping lets the long word move
    // to a line of its own.
    Component: () => (
      <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
        <RoundButtonItem title="Ehrenamt" />
        <RoundButtonItem title="Ehrenamt" selected />
        <RoundButtonItem id={1} title={samples.longWord} onPress={nothing} />
        <RoundButtonItem title="" />
      </View>
    ),
  },
  {
    name: 'TagButton',
    // Covers the plain, the selected and the clearable tag, the last with a text far longer than a
    // tag usually holds.
    Component: () => (
      <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
        <TagButton itemLabel="Ehrenamt" onPress={nothing} />
        <TagButton itemLabel={samples.ukrainian} selected onPress={nothing} />
        <TagButton itemLabel={samples.longText} clearButton onPress={nothing} />
      </View>
    ),
  },
  {
    name: 'FilterButonsRow',
    Component: () => {
      // One flag is enough for two buttons: true selects one side and false the other. The handler
      // takes no argument and just flips it, so two presses lead back to the start.
      const [isFirst, setIsFirst] = useState(true);
      return (
        <View style={{paddingHorizontal: 16}}>
          <FilterButonsRow
            firstButtonTitle="Meine Aktivitäten"
            secondButtonTitle="Всі активності"
            trigger={isFirst}
            onPress={() => setIsFirst(!isFirst)}
          />
        </View>
      );
    },
  },
];
