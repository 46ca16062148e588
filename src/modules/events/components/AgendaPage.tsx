import type {ReactNode} from 'react';
import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {Container} from '#/ui-kit/Container';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

type AgendaPageProps = {
  /** Fetches the page's content. */
  read: TrackedAction;
  /** Fetch what else is shown here or on the pages opened from here, such as the speakers of sessions. */
  readMore?: TrackedAction[];
  /** Fetch when the page opens, even if there is something to show. */
  isAlwaysFetched?: boolean;
  isEmpty: boolean;
  emptyTitle: string;
  emptySubtitle?: string;
  /** Shown unless `isEmpty`. */
  children: ReactNode;
  testID: string;
};

/**
 * A page of an event's agenda. The event's page has usually requested its content. It is fetched again if a part of that
 * has failed: otherwise the sessions would seem to have no speakers.
 */
export const AgendaPage = (props: AgendaPageProps) => {
  const {read, readMore = [], isAlwaysFetched, isEmpty, children, testID, ...empty} = props;
  const dispatch = useDispatch();
  const requests = [read, ...readMore];
  const status = useRequestStatus(read);
  const hasFailed = useAppSelector(({global}) =>
    requests.some(({requestKey}) => global.requestStatus[requestKey] === 'failed'),
  );
  const fetchNow = () => requests.forEach((request) => dispatch(request));
  useFirstAppear(() => {
    if (isAlwaysFetched || hasFailed || (isEmpty && status !== 'success' && status !== 'inprogress')) fetchNow();
  });
  return (
    <Container safeArea centerVertical={isEmpty} testID={testID}>
      <NetworkActivityBar absolutePosition={isEmpty} onConnectionAvailable={fetchNow} />
      {isEmpty ? <Nothing status={status} onRetry={fetchNow} {...empty} /> : children}
    </Container>
  );
};

type NothingProps = Pick<AgendaPageProps, 'emptyTitle' | 'emptySubtitle'> & {status?: string; onRetry: () => void};

const Nothing = ({status, onRetry, emptyTitle, emptySubtitle}: NothingProps) => {
  if (status === 'failed') return <EmptyScreenState svg="error" onRetryPress={onRetry} />;
  if (status !== 'success') return <ActivityIndicator />;
  return <EmptyScreenState svg="searchEmpty" title={emptyTitle} subtitle={emptySubtitle} />;
};
