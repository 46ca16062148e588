import {t} from '#/core/i18n/t';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';

/** Stands in place of a list that a filter has emptied, with the way back to the filter. */
export const NothingFound = ({onChangeCriteria}: {onChangeCriteria: () => void}) => (
  <EmptyScreenState
    svg="searchEmpty"
    title={t('search.nothingFound')}
    subtitle={t('emptyStates.noFilterMatchesSubtitle')}
    onRetryPress={onChangeCriteria}
    retryType="plain"
    retryTitle={t('emptyStates.changeCriteria')}
  />
);
