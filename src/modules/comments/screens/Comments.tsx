import {useRef, useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useStateChange} from '#/core/utils/useStateChange';
import type {Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';
import {Container} from '#/ui-kit/Container';
import {InputToolbar, type InputToolbarHandle} from '#/ui-kit/inputs/InputToolbar';
import {KeyboardAvoidingView} from '#/ui-kit/KeyboardAvoidingView';
import {useTimeout} from '#/ui-kit/useTimeout';

import {Actions} from '../actions';
import {CommentItem} from '../components/CommentItem';
import {openReplies} from '../openThread';
import {threadKey} from '../slice';
import type {Comment, Thread} from '../types';

type CommentsProps = ScreenProps &
  Thread & {
    /** For the replies to a comment: the thread that contains the comment. */
    parentEntityType?: Thread['forEntityType'];
    parentEntityId?: Id;
    isReply?: boolean;
    /** Whether to focus the text field when the page opens. */
    autoFocus?: boolean;
  };

/** In milliseconds. Lets the page's opening animation finish first. */
const PAUSE_BEFORE_FOCUS = 600;

/** The comments on a record, or one of them with its replies, and a text field for another. */
export default function Comments(props: CommentsProps) {
  const {componentId, forEntityType, forEntityId, parentEntityType, parentEntityId, isReply, autoFocus} = props;
  const thread = {forEntityType, forEntityId};
  const key = threadKey(thread);
  const dispatch = useDispatch();
  const entities = useAppSelector(({comments}) => comments.entities);
  const ids = useAppSelector(({comments}) => comments.ids[key]);
  const text = useAppSelector(({comments}) => comments.typing[key] ?? '');
  const isSending = useAppSelector(({comments: {posting}}) => posting.id === key && posting.status === 'inprogress');
  const [expanded, setExpanded] = useState<Id[]>([]);
  const list = useRef<FlatList<Comment>>(null);
  const input = useRef<InputToolbarHandle>(null);
  const later = useTimeout();

  const shown = (isReply ? [String(forEntityId)] : (ids ?? [])).flatMap((id) => entities[id] ?? []);

  useFirstAppear(() => {
    const {entity, entity_id} = entities[forEntityId] ?? {};
    if (!isReply) dispatch(Actions.fetchRequest(thread));
    else if (entity && entity_id) dispatch(Actions.fetchRequest({forEntityType: entity, forEntityId: entity_id}));
    if (autoFocus) later(() => input.current?.setFocused(true), PAUSE_BEFORE_FOCUS);
  });

  useStateChange(
    ({comments: {posting}}) => (posting.id === key ? posting.status : 'none'),
    (now, before) => {
      if (before !== 'inprogress') return;
      if (now === 'success') list.current?.scrollToOffset({offset: 0, animated: true});
      if (now === 'failure') dialogs.alert(t('common.error'), t('comments.failure'));
    },
  );

  return (
    <Container safeArea testID="comments.Comments">
      <KeyboardAvoidingView>
        <FlatList
          ref={list}
          // Puts the newest comment at the bottom, above the text field.
          inverted
          keyboardShouldPersistTaps="handled"
          data={[...shown].reverse()}
          keyExtractor={({id}) => String(id)}
          renderItem={({item, index}) => (
            <CommentItem
              comment={item}
              isSubCommentsExpanded={isReply || expanded.includes(item.id)}
              onExpandSubCommentsPress={({id}) => setExpanded((before) => [...before, id])}
              onReplyPress={isReply ? undefined : (comment) => openReplies(componentId, thread, comment)}
              style={index === 0 && styles.last}
            />
          )}
        />
        <InputToolbar
          ref={input}
          text={text}
          placeholder={t(isReply ? 'comments.replyPlaceholder' : 'comments.writePlaceholder')}
          onChangeText={(typed) => dispatch(Actions.setTyping({...thread, text: typed}))}
          buttonVisible
          activityIndicatorVisible={isSending}
          onButtonPress={() =>
            dispatch(Actions.postComment({...thread, text, title: '', parentEntityType, parentEntityId}))
          }
          textInputProps={{multiline: true, style: styles.input}}
        />
      </KeyboardAvoidingView>
    </Container>
  );
}

const styles = StyleSheet.create({last: {marginBottom: 8}, input: {maxHeight: 200}});
