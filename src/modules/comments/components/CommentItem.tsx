import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {DateUtils} from '#/core/utils/DateUtils';
import {Icons} from '#/icons/Icons';
import {Button} from '#/ui-kit/buttons/Button';
import {ContactAvatar} from '#/ui-kit/contact/ContactAvatar';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {Text} from '#/ui-kit/Text';

import type {Comment} from '../types';

type CommentItemProps = {
  comment: Comment;
  /** Whether all replies are shown, or only the last one. */
  isSubCommentsExpanded?: boolean;
  onExpandSubCommentsPress?: (comment: Comment) => void;
  /** Without it the comment can't be answered. */
  onReplyPress?: (comment: Comment) => void;
  style?: StyleProp<ViewStyle>;
};

/** A comment with its replies. */
export const CommentItem = (props: CommentItemProps) => {
  const {comment, isSubCommentsExpanded, onExpandSubCommentsPress, onReplyPress, style} = props;
  const offset = useServerOffset();
  return (
    <View style={[styles.item, style]}>
      <View style={styles.row}>
        <Author comment={comment} size={36} />
        <View style={styles.bubble}>
          <Words comment={comment} />
          <View style={styles.lastLine}>
            <Text style={styles.date}>{DateUtils.formatDateFromServer(comment.modified_date, 'L', offset)}</Text>
            {onReplyPress && (
              <Button
                icon={Icons.Reply}
                iconStyle={styles.replyIcon}
                title={t('comments.reply')}
                titleStyle={styles.replyTitle}
                style={styles.reply}
                onPress={() => onReplyPress(comment)}
              />
            )}
          </View>
        </View>
      </View>
      <CommentRepliesList
        comments={comment.comments}
        limit={isSubCommentsExpanded ? 0 : 1}
        onExpandPress={() => onExpandSubCommentsPress?.(comment)}
      />
    </View>
  );
};

type CommentRepliesListProps = {
  comments?: Comment[];
  /** How many of the last ones to show; 0 for all. */
  limit?: number;
  onExpandPress?: () => void;
};

const CommentRepliesList = ({comments = [], limit = 1, onExpandPress}: CommentRepliesListProps) => {
  const hidden = limit ? Math.max(0, comments.length - limit) : 0;
  return (
    <>
      {hidden > 0 && (
        <Button
          title={t('comments.showPreviousReplies', {count: hidden})}
          titleStyle={styles.previousTitle}
          style={styles.previous}
          onPress={onExpandPress}
        />
      )}
      {comments.slice(hidden).map((reply) => (
        <View key={reply.id} style={[styles.row, styles.replyItem]}>
          <Author comment={reply} size={24} />
          <View style={styles.words}>
            <Words comment={reply} />
          </View>
        </View>
      ))}
    </>
  );
};

const Author = ({comment, size}: {comment: Comment; size: number}) => (
  <ContactAvatar address={comment['contact_id.image_URL']} placeholder={Icons.BlankProfile} size={size} />
);

const Words = ({comment: {subject, note, ...comment}}: {comment: Comment}) => (
  <>
    <Text style={styles.author}>{comment['contact_id.display_name']}</Text>
    {!!subject?.trim() && <Text style={styles.subject}>{subject.trim()}</Text>}
    <Text style={styles.note}>{note?.trim()}</Text>
  </>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  item: {marginTop: 12},
  row: {flexDirection: 'row', gap: 10, paddingHorizontal: 16},
  bubble: {
    flexShrink: 1,
    minHeight: 40,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: colors.commentsBubble,
  },
  words: {flex: 1},
  author: {fontFamily: fonts.semiBold, fontSize: 15, color: colors.primaryText},
  subject: {fontSize: 13, color: colors.primaryText},
  note: {fontSize: 13, color: colors.secondaryText},
  lastLine: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16},
  date: {fontSize: 12, color: colors.secondaryText},
  reply: {minHeight: 32, paddingHorizontal: 0},
  replyIcon: {width: 20, height: 20, marginRight: 4},
  replyTitle: {fontSize: 13},
  replyItem: {marginVertical: 4, marginLeft: 50},
  previous: {minHeight: 36, alignSelf: 'flex-start', marginLeft: 60, paddingHorizontal: 0},
  previousTitle: {fontFamily: fonts.semiBold, fontSize: 15},
});
