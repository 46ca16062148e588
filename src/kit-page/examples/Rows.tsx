/*
 * Exports examples of list rows, separators and section headers, rendered with fixed props and
 * callbacks that do nothing. Long German words, a long paragraph and Ukrainian texts are passed
 * where a row could wrap, overflow or lack glyphs. The components keep no state here, so what
 * changes on a press comes from the row itself.
 */
import {View} from 'react-native';

import {StandalonePage} from '#/testing/StandalonePage';
import {ListItemSeparator, type SeparatorKind} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {DescRow} from '#/ui-kit/rows/DescRow';
import {HeadingRow} from '#/ui-kit/rows/HeadingRow';
import {LinkListItem} from '#/ui-kit/rows/LinkListItem';
import {RowMenu} from '#/ui-kit/rows/RowMenu';
import {TextListItem} from '#/ui-kit/rows/TextListItem';
import {TextRow} from '#/ui-kit/rows/TextRow';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {Text} from '#/ui-kit/Text';

import type {Example} from '../Example';
import {nothing, samples} from '../samples';

/**
 * An array type does not check completeness: a kind added to `SeparatorKind` compiles without
 * being listed here, and then has no example.
 */
const kinds: SeparatorKind[] = ['small', 'medium', 'long', 'centered'];

export const examples: Example[] = [
  {
    name: 'ListItemSeparator',
    // Returns an array instead of one element, hence the key on each `View`. The kind is printed
    // above its separator to tell the lines apart.
    Component: () =>
      kinds.map((kind) => (
        <View key={kind}>
          <Text>{kind}</Text>
          <ListItemSeparator kind={kind} />
        </View>
      )),
  },
  {name: 'ListSpacer', Component: () => <ListSpacer />},
  {name: 'ListSectionHeader', Component: () => <ListSectionHeader title={samples.ukrainian} />},
  {
    name: 'ListSectionHeader with a button',
    Component: () => <ListSectionHeader title={samples.longWord} butonTitle="Alle anzeigen" onPress={nothing} />,
  },
  {
    name: 'HeadingRow',
    Component: () => <HeadingRow title={samples.ukrainian} link="Frühere ansehen" onPress={nothing} />,
  },
  {
    name: 'RowMenu',
    height: 200,
    // The page wrapper and the fixed height give the menu room to open inside the frame. Only the
    // delete item carries a `question`, so the two items differ in that as well as in title and
    // icon.
    Component: () => (
      <StandalonePage>
        <RowMenu
          name={samples.name}
          items={[
            {key: 'edit', title: 'Bearbeiten', icon: 'LargeEdit', onPress: nothing},
            {key: 'delete', title: 'Löschen', icon: 'LargeDelete', onPress: nothing, question: {title: 'Löschen?'}},
          ]}
          testID="RowMenu"
        />
      </StandalonePage>
    ),
  },
  {
    name: 'TextRow',
    // The first row asks for a separator and the second does not, which shows both forms next to
    // each other.
    Component: () => (
      <>
        <TextRow separator>{samples.ukrainian}</TextRow>
        <TextRow>{samples.longText}</TextRow>
      </>
    ),
  },
  {
    name: 'TextListItem',
    // The second item has empty strings for title and value, the edge case of a record without
    // data.
    Component: () => (
      <>
        <TextListItem title={samples.longWord} value={samples.longText} />
        <TextListItem title="" value="" />
      </>
    ),
  },
  {
    name: 'LinkListItem',
    Component: () => (
      <LinkListItem
        title="Mitglieder"
        value={[
          {id: 1, label: samples.ukrainianName},
          {id: 2, label: samples.longWord},
        ]}
      />
    ),
  },
  {
    name: 'TwoColumnsRow',
    // Covers a short title, long words in both columns, a text that can be pressed because
    // `onTextPress` is given, and a row whose `text` is left out altogether.
    Component: () => (
      <>
        <TwoColumnsRow title="Status" text={samples.ukrainian} />
        <TwoColumnsRow title={samples.longWord} text={samples.longWord} />
        <TwoColumnsRow title="Als Verweis" text={samples.ukrainianName} onTextPress={nothing} />
        <TwoColumnsRow title="Leer" />
      </>
    ),
  },
  {
    name: 'ArrowRow',
    Component: () => (
      <>
        <ArrowRow title="Sprache" subtitle="Deutsch" onPress={nothing} />
        <ArrowRow title={samples.longText} subtitle={samples.longWord} onPress={nothing} />
        <ArrowRow title={samples.ukrainian} onPress={nothing} />
      </>
    ),
  },
  {name: 'DescRow', Component: () => <DescRow summary={samples.longText} onPress={nothing} />},
  {name: 'DescRow, nothing but more', Component: () => <DescRow description={samples.longText} onPress={nothing} />},
];
