import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Icons} from '#/icons/Icons';
import {Button} from '#/ui-kit/buttons/Button';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {Text} from '#/ui-kit/Text';

import {openReplies, openThread} from '../openThread';
import {threadKey} from '../slice';
import type {Thread} from '../types';
import {CommentItem} from './CommentItem';

/** The last comment on a record, with a link to the others. The thread is fetched together with the record. */
export default function CommentsListItem({componentId, ...thread}: Thread & {componentId: PageId}) {
  const ids = useAppSelector(({comments}) => comments.ids[threadKey(thread)]);
  const last = useAppSelector(({comments}) => comments.entities[ids?.at(-1) ?? '']);
  const [isExpanded, setIsExpanded] = useState(false);
  const total = ids?.length ?? 0;

  return (
    <View style={styles.part}>
      <View style={styles.header}>
        <Text style={styles.title} numberOfLines={1} accessibilityRole="header">
          {t('comments.title')}
        </Text>
        <Text style={styles.total}>{t('comments.total', {count: total})}</Text>
      </View>
      {last && (
        <>
          <ListItemSeparator kind="long" />
          <CommentItem
            comment={last}
            isSubCommentsExpanded={isExpanded}
            onExpandSubCommentsPress={() => setIsExpanded(true)}
            onReplyPress={(comment) => openReplies(componentId, thread, comment)}
          />
        </>
      )}
      {total > 1 && (
        <Button
          title={t('comments.showPrevious', {count: total - 1})}
          titleStyle={styles.previous}
          onPress={() => openThread(componentId, thread, false)}
        />
      )}
      <ListItemSeparator kind="long" />
      <Button
        icon={Icons.WriteComment}
        iconStyle={styles.icon}
        title={t('comments.write')}
        titleStyle={styles.write}
        onPress={() => openThread(componentId, thread, true)}
      />
    </View>
  );
}

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  part: {gap: 4},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, padding: 16},
  title: {flexShrink: 1, fontFamily: fonts.semiBold, fontSize: 20, color: colors.title},
  total: {fontSize: 13, color: colors.secondaryText},
  previous: {fontFamily: fonts.semiBold, fontSize: 16},
  icon: {width: 20, height: 20},
  write: {fontSize: 16, color: colors.textFieldLabel},
});
