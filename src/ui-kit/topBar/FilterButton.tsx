import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';

import {NavBarButton} from './NavBarButton';
import type {TopBarButtonProps} from './topBarButton';

type FilterButtonProps = TopBarButtonProps & {
  /** Number of active criteria. */
  countFilters?: number;
};

export const FilterButton = ({countFilters, ...props}: FilterButtonProps) => (
  <NavBarButton
    image={Icons.Filter}
    accessibilityLabel={t('activities.filter.title')}
    {...props}
    count={countFilters}
  />
);
