import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {useContactCriteria} from '#/modules/contacts/useContactCriteria';
import {CheckboxRows} from '#/ui-kit/filter/CheckboxRows';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {DateRange} from '#/ui-kit/filter/DateRange';
import {FilterButonsRow} from '#/ui-kit/filter/FilterButonsRow';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {ConfiguredRows, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {AmountRange} from '../components/AmountRange';
import {INITIAL_FILTER, Selectors} from '../slice';
import type {ContactFilter, ContributionListFilter} from '../types';

type ContributionFilterProps = ScreenProps & {
  /** With a contact, the filter is for contacts' own lists, otherwise for everybody's contributions. */
  contactId?: Id;
};

/** Filters contributions by date, type, status and payment method, and everybody's also by donor and amount. */
export default function ContributionFilter({componentId, contactId}: ContributionFilterProps) {
  const dispatch = useDispatch();
  const state = useAppSelector(({contributions}) => contributions);
  const stored = useAppSelector((root) => Selectors.filterOf(contactId)(root).filter);
  const [draft, setDraft] = useState<ContributionListFilter>({...INITIAL_FILTER, ...stored});
  const change = (part: Partial<ContributionListFilter>) => setDraft((before) => ({...before, ...part}));
  const {dateFilter, priceFilter} = draft;
  const contactCriteria = useContactCriteria({
    criteria: draft,
    onChange: change,
    texts: {
      search: t('contributions.filter.searchPlaceholder'),
      groups: t('contributions.filter.contributorGroups'),
      tags: t('contributions.filter.contributorTags'),
    },
    isShown: !contactId,
    testID: 'ContributionFilter',
  });
  const ownCriteria = useChoices(Actions.fetchContributionsDependencies());

  type Choice = 'financial_type_id' | 'contribution_status_id' | 'payment_instrument_id';
  const choices = (field: Choice, options: {name: string; label?: string}[]) => (
    <CheckboxRows
      options={options.map(({name, label = name}) => ({id: name, title: label}))}
      chosen={draft[field]}
      onChange={(chosen) => change({[field]: chosen})}
    />
  );

  const rows: RowTable = {
    ...contactCriteria.rows,
    space: () => <ListSpacer />,
    date: () => (
      <View style={styles.fields}>
        <FilterButonsRow
          firstButtonTitle={t('contributions.filter.dateFilter.all')}
          secondButtonTitle={t('contributions.filter.dateFilter.current')}
          trigger={!dateFilter.dateType}
          onPress={() => change({dateFilter: {dateType: !dateFilter.dateType, startDate: 0, endDate: 0}})}
        />
        {!dateFilter.dateType && (
          <DateRange
            start={dateFilter.startDate}
            end={dateFilter.endDate}
            onChange={({start, end}) => change({dateFilter: {dateType: false, startDate: start, endDate: end}})}
            testID="ContributionFilter.dates"
          />
        )}
      </View>
    ),
    range: () => <AmountRange range={priceFilter} onChange={(range) => change({priceFilter: range})} />,
    financial_statuses: () => choices('financial_type_id', state.financialStatuses),
    statuses: () => choices('contribution_status_id', state.contributionStatuses),
    payment_method: () => choices('payment_instrument_id', state.paymentMethods),
  };

  const refetch = () => {
    dispatch(Actions.fetchContributionsRequest(contactId, true));
    dispatch(Actions.fetchContributionsStatistics(contactId));
  };
  const isRangeOpen = priceFilter.startPrice === 0 && priceFilter.endPrice < 0;
  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={countCriteria({...draft, priceFilter: !isRangeOpen}) > 0}
      onApply={() => {
        const {financial_type_id, contribution_status_id, payment_instrument_id} = draft;
        const ofContact: ContactFilter = {dateFilter, financial_type_id, contribution_status_id, payment_instrument_id};
        const ofAll = {...draft, contact_display_name: draft.contact_display_name.trim()};
        dispatch(Actions.applyFilter(contactId ? ofContact : ofAll, contactId));
        refetch();
      }}
      onClear={() => {
        dispatch(Actions.clearFilter(contactId));
        refetch();
      }}
      requests={[ownCriteria, contactCriteria.choices]}
      testID="ContributionFilter"
    >
      <ConfiguredRows
        rows={AppConfig.contributions[contactId ? 'filterListForOneContact' : 'filterList']}
        table={rows}
      />
    </FilterPage>
  );
}

const styles = StyleSheet.create({fields: {paddingHorizontal: 16, paddingBottom: 16}});
