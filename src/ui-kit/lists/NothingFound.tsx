import {t} from '#/core/i18n/t';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

/** Shown in place of a list without matches for its filter, with a button that opens the filter. */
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
