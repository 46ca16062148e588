import type {ReactNode} from 'react';
import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {TrackedAction} from '#/core/store/requestActions';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {Container} from '#/ui-kit/Container';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

type AgendaPageProps = {
  /** Fetches the page's content. Without it the page stays empty. */
  read?: TrackedAction;
  /** Fetch when the page opens, even if there is something to show. */
  isReadAnew?: boolean;
  isEmpty: boolean;
  emptyTitle: string;
  emptySubtitle?: string;
  /** Shown unless `isEmpty`. */
  children: ReactNode;
  testID: string;
};

/** A page of an event's agenda. Its content has usually been requested by the event's page. */
export const AgendaPage = ({read, isReadAnew, isEmpty, children, testID, ...empty}: AgendaPageProps) => {
  const dispatch = useDispatch();
  const status = useRequestStatus(read);
  const readNow = () => void (read && dispatch(read));
  useFirstAppear(() => {
    if (isReadAnew || (isEmpty && status !== 'success' && status !== 'inprogress')) readNow();
  });
  return (
    <Container safeArea centerVertical={isEmpty} testID={testID}>
      <NetworkActivityBar absolutePosition={isEmpty} onConnectionAvailable={readNow} />
      {isEmpty ? <Nothing status={read ? status : 'success'} onRetry={readNow} {...empty} /> : children}
    </Container>
  );
};

type NothingProps = Pick<AgendaPageProps, 'emptyTitle' | 'emptySubtitle'> & {status?: string; onRetry: () => void};

const Nothing = ({status, onRetry, emptyTitle, emptySubtitle}: NothingProps) => {
  if (status === 'failed') return <EmptyScreenState svg="error" onRetryPress={onRetry} />;
  if (status !== 'success') return <ActivityIndicator />;
  return <EmptyScreenState svg="searchEmpty" title={emptyTitle} subtitle={emptySubtitle} />;
};
