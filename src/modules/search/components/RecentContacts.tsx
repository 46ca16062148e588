import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Contact} from '#/modules/contacts/types';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {LongList} from '#/ui-kit/lists/LongList';
import {Text} from '#/ui-kit/Text';

import type {SearchFilter} from '../types';

const MAX_SHOWN = 10;

/** Ids of the contacts that were opened most often, as far as they are in the store and fit the filter. */
export const mostOpened = (
  countsById: Record<string, number>,
  contactsById: Record<string, Contact>,
  {contact_type, contact_id}: SearchFilter = {},
): string[] => {
  const excluded = new Set(contact_id?.['NOT IN']?.map(String));
  return Object.entries(countsById)
    .filter(([id]) => {
      const contact = contactsById[id];
      return contact && !excluded.has(id) && (!contact_type || contact.contact_type === contact_type);
    })
    .sort(([idA, countA], [idB, countB]) => countB - countA || Number(idA) - Number(idB))
    .slice(0, MAX_SHOWN)
    .map(([id]) => id);
};

type RecentContactsProps = {
  filter?: SearchFilter;
  renderRow: (id: string) => ReactElement;
  /** Shown if there are none. */
  fallback: ReactElement;
};

export const RecentContacts = ({filter, renderRow, fallback}: RecentContactsProps) => {
  const countsById = useAppSelector(({search}) => search.lastSearchedContacts);
  const ids = mostOpened(
    countsById,
    useAppSelector(({contacts}) => contacts.dataById),
    filter,
  );
  if (!ids.length) return fallback;
  return (
    <>
      <Text accessibilityRole="header" style={styles.header}>
        {t('search.mostRecentHeaderText')}
      </Text>
      <ListItemSeparator kind="long" />
      <LongList ids={ids} renderRow={renderRow} keyboardDismissMode="on-drag" />
    </>
  );
};

const styles = StyleSheet.create({
  header: {padding: 16, fontSize: 20, fontFamily: AppConfig.fonts.semiBold, color: AppConfig.colors.title},
});
