import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {useModalBackButton} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';
import {useKeyboardCover} from '#/ui-kit/useKeyboardCover';

import {Poll, type PollProps} from './Poll';

type PollPageProps = Omit<PollProps, 'keyboardIsShown'> & {
  /** The questions are being read. */
  isLoading: boolean;
  hasFailed: boolean;
  onRetryPress: () => void;
  /** What to say when there is nothing to ask. */
  notConfigured: string;
  /** The answers are being sent. */
  isBusy: boolean;
};

/** A page with a poll, from the reading of its questions to the sending of the answers. */
export const PollPage = ({isLoading, hasFailed, onRetryPress, notConfigured, isBusy, ...props}: PollPageProps) => {
  const area = useRef<View>(null);
  const covered = useKeyboardCover(area);
  const poll = props.poll.filter(({html_type}) => html_type);

  if (isLoading || hasFailed || !poll.length) {
    return (
      <Container safeArea centerVertical>
        <BackButton {...props} />
        {isLoading ? (
          <ActivityIndicator style={styles.indicator} />
        ) : hasFailed ? (
          <EmptyScreenState svg="error" onRetryPress={onRetryPress} />
        ) : (
          <EmptyScreenState svg="noNotes" title={notConfigured} />
        )}
      </Container>
    );
  }
  return (
    <Container safeArea>
      <NetworkActivityBar />
      <View ref={area} style={[styles.area, {paddingBottom: covered}]}>
        <Poll {...props} poll={poll} keyboardIsShown={covered > 0} />
      </View>
      <FullScreenActivityIndicator active={isBusy} />
    </Container>
  );
};

/** A component, because a poll that is on show has buttons of its own. */
const BackButton = (page: ScreenProps) => {
  useModalBackButton(page);
  return null;
};

const styles = StyleSheet.create({indicator: {alignSelf: 'center'}, area: {flex: 1}});
