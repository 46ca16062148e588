import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import type {Id} from '#/core/utils/values';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {Selectors} from '../slice';

type NoteRowProps = {noteId: Id; contactId: Id; onPress: () => void};

/** The beginning of a note in a list. */
export const NoteRow = ({noteId, contactId, onPress}: NoteRowProps) => {
  const offset = useServerOffset();
  const item = useAppSelector(Selectors.note(noteId, contactId));
  if (!item) return null;
  const text = item.note?.replace(/\s+/g, ' ');

  return (
    <Touchable onPress={onPress} style={styles.row} testID="NoteRow">
      <View style={styles.line}>
        <Text
          numberOfLines={1}
          style={[styles.title, !item.subject && styles.text]}
          testID={item.subject ? 'NoteRow.title' : 'NoteRow.subtitle'}
        >
          {item.subject || text}
        </Text>
        <RowArrow />
      </View>
      {!!item.subject && (
        <Text numberOfLines={1} style={styles.text} testID="NoteRow.subtitle">
          {text}
        </Text>
      )}
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.small, styles.author]}>
          {item['contact_id.display_name']}
        </Text>
        <Text style={styles.small}>{DateUtils.formatDateFromServer(item.modified_date, 'L', offset)}</Text>
      </View>
    </Touchable>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  row: {gap: 4, paddingVertical: 12, paddingHorizontal: 16},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flex: 1, fontSize: fonts.listItemName, color: colors.title},
  text: {fontSize: 15, color: colors.primaryText},
  small: {fontSize: fonts.listItemDate, color: colors.listItemDate},
  author: {flex: 1},
});
