import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {Icons} from '#/icons/Icons';
import {TimeRow} from '#/ui-kit/dates/TimeRow';
import type {RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {DescRow} from '#/ui-kit/rows/DescRow';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import {Text} from '#/ui-kit/Text';

import type {Note} from '../types';
import {Author} from './Author';

/** Whether a text may exceed the seven lines that are shown of it, even on a small phone with a large font. */
const isLong = (text: string) => text.length > 150 || text.split('\n').length > 7;

/** Returns renderers for the rows that the configuration lists for a note's page. */
export const noteRows = (item: Note, componentId: PageId): RowTable => {
  const {subject, note = ''} = item;
  const readOn = () =>
    void NavigationService.pushScreen(componentId, 'notes.NoteScreen', {
      passProps: {title: t('notes.detailsScreen.screenTitle'), noteText: note},
    });
  return {
    title: () => (
      <View style={styles.head}>
        <TitleRow title={subject} />
        <View style={subject ? styles.belowTitle : styles.alone}>
          <Author componentId={componentId} contactId={item.contact_id} name={item['contact_id.display_name']} />
        </View>
      </View>
    ),
    titleSeparator: ({kind}) => <ListItemSeparator kind={kind} />,
    time: () => (
      <View style={styles.facts}>
        <View style={styles.time}>
          <TimeRow startDate={item.modified_date} dateFormat="LL" />
        </View>
        <Icons.Privacy width={16} height={16} />
        <Text numberOfLines={1} style={styles.privacy}>
          {item['privacy.label']}
        </Text>
      </View>
    ),
    sectionHeader: ({title}) => <ListSectionHeader title={t(title as MessageKey)} />,
    summary: () => <DescRow summary={note} onPress={isLong(note) ? readOn : undefined} />,
  };
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  head: {paddingBottom: 8},
  belowTitle: {marginTop: -12},
  alone: {marginTop: 8},
  facts: {minHeight: 42, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16},
  time: {flex: 1},
  // Leaves room for the date, which has no width of its own.
  privacy: {maxWidth: '50%', fontSize: fonts.listItemDate, color: colors.listItemDate},
});
