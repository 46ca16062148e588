/*
 * Shows one list of petitions as rows and hands the pressed petition to the caller. The rows come
 * from the props, but loading and failure come from the tracked status of `request`, so the caller
 * must pass the request that fills this very list.
 */
import {t} from '#/core/i18n/t';
import {idsOf} from '#/core/store/pagedList';
import type {TrackedAction} from '#/core/store/requestActions';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {sameId} from '#/core/utils/values';
import type {Petition} from '#/modules/surveys/types';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

type PetitionListProps = {
  petitionsList: Petition[];
  /** Whether the list contains the signed petitions. */
  completed?: boolean;
  /** The request for the list. */
  request: TrackedAction;
  /**
   * Serves for fetching, refetching and retrying alike, since the list is treated as a single
   * page.
   */
  refresh: () => void;
  onPress: (petition: Petition) => void;
};

export const PetitionList = (props: PetitionListProps) => {
  const {petitionsList, completed, request, refresh, onPress} = props;
  const status = useRequestStatus(request);
  // Rows are requested by string id while a petition's own id may be a number, hence `sameId`. The
  // `!` relies on the ids being taken from the same array.
  const renderRow = (id: string) => {
    const petition = petitionsList.find((row) => sameId(row.id, id))!;
    return <ArrowRow title={petition.title} onPress={() => onPress(petition)} />;
  };
  return (
    <ListScreen
      ids={idsOf(petitionsList)}
      renderRow={renderRow}
      isFetching={status === 'inprogress'}
      isLastPage
      hasFailed={status === 'failed'}
      fetchPage={refresh}
      refetch={refresh}
      empty={
        <EmptyScreenState
          svg="searchEmpty"
          title={t(completed ? 'petitions.noData.myCompletedNoData' : 'petitions.noData.newNoData')}
          onRetryPress={refresh}
        />
      }
      testID={completed ? 'PetitionList.completed' : 'PetitionList.new'}
    />
  );
};
