/*
 * Shows the unsigned and the signed petitions in two tabs. Titles and screens are matched by
 * position, so both arrays must keep the same order.
 */
import type {ComponentProps} from 'react';

import {t} from '#/core/i18n/t';
import {TabView} from '#/ui-kit/tabs/TabView';

import {PetitionList} from './PetitionList';

/**
 * `completed` is left out because the tabs decide it.
 */
type ListProps = Omit<ComponentProps<typeof PetitionList>, 'completed'>;

export const PetitionTabs = (lists: {unsigned: ListProps; signed: ListProps}) => (
  <TabView
    titles={[t('petitions.petitionsTabs.new'), t('petitions.petitionsTabs.completed')]}
    screens={[
      <PetitionList key="new" {...lists.unsigned} />,
      <PetitionList key="completed" completed {...lists.signed} />,
    ]}
    useAndroidTabsOnIOS
  />
);
