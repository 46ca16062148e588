import type {ReactNode} from 'react';
import {useDispatch} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import type {TrackedAction} from '#/core/store/requestActions';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

type AgendaPageProps = {
  /** Reads what the page shows. Without it there is nothing to show. */
  read?: TrackedAction;
  /** Read also what is held, when the page opens. */
  isReadAnew?: boolean;
  isEmpty: boolean;
  emptyTitle: string;
  emptySubtitle?: string;
  /** Stands there as soon as something is held. */
  children: ReactNode;
  testID: string;
};

/** A page of an event's agenda. Mostly the event's own page has asked for what it shows. */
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
