import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import type {TrackedAction} from '#/core/store/requestActions';
import {showFailure, useOwnRequest} from '#/core/store/useOwnRequest';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import type {FetchState} from '#/ui-kit/status/FetchStatus';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {PagePlaceholder} from '#/ui-kit/status/PagePlaceholder';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';
import {useKeyboardCover} from '#/ui-kit/useKeyboardCover';

import {isSignedAlready} from './createSigning';
import {Poll, type PollProps} from './Poll';
import type {PollSubmission} from './types';

type PollPageProps = Omit<PollProps, 'keyboardIsShown' | 'submitPoll' | 'isSubmitted' | 'submitError'> & {
  /** The state of the request for the questions, from `useRecord`. */
  request: FetchState;
  /** Shown if there are no questions. */
  notConfigured: string;
  submit: (submission: PollSubmission) => TrackedAction;
  /** Called when the site has accepted the answers. */
  onSubmitted: () => void;
};

/** A page with a poll: loads the questions, asks them, and sends the answers. */
export const PollPage = ({request, notConfigured, submit, onSubmitted, ...props}: PollPageProps) => {
  const area = useRef<View>(null);
  const covered = useKeyboardCover(area);
  const {isRunning, run} = useOwnRequest();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [submitError, setSubmitError] = useState('');
  const offered = props.poll.filter(({html_type}) => html_type);
  // Questions stay as they were at the start, even if the site changes them. A completed poll shows the latest ones.
  const [initial, setInitial] = useState(offered);
  if (!initial.length && offered.length) setInitial(offered);
  const poll = props.completed ? offered : initial;

  const send = (submission: PollSubmission) => {
    setSubmitError('');
    const onSuccess = () => {
      setIsSubmitted(true);
      onSubmitted();
    };
    run(submit(submission), onSuccess, {
      onFailure: (error) =>
        isSignedAlready(error) ? setSubmitError(t('petitions.summary.submitError')) : showFailure(error),
    });
  };

  // Questions from the store can be asked, even if fetching newer ones fails.
  if (!poll.length) {
    return <PagePlaceholder request={request} empty={<EmptyScreenState svg="noNotes" title={notConfigured} />} />;
  }
  return (
    <Container safeArea>
      <NetworkActivityBar onConnectionAvailable={props.completed ? request.refetch : undefined} />
      <View ref={area} style={[styles.area, {paddingBottom: covered}]}>
        <Poll
          {...props}
          poll={poll}
          submitPoll={send}
          isSubmitted={isSubmitted}
          submitError={submitError}
          keyboardIsShown={covered > 0}
        />
      </View>
      <SubmitOverlay active={isRunning} />
    </Container>
  );
};

const styles = StyleSheet.create({area: {flex: 1}});
