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
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {ConfiguredRows, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {useChoices} from '#/ui-kit/status/useChoices';
import {Text} from '#/ui-kit/Text';

import {Actions} from '../actions';
import type {MembershipFilter} from '../types';

/** Filters everybody's memberships by member, date, type and status. */
export default function MembershipsFilter({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const {filter, membershipsTypes, membershipsStatuses} = useAppSelector(({memberships}) => memberships);
  const [draft, setDraft] = useState(filter);
  const change = (part: Partial<MembershipFilter>) => setDraft((before) => ({...before, ...part}));
  const contactCriteria = useContactCriteria({
    criteria: draft,
    onChange: change,
    texts: {
      search: t('memberships.filter.searchPlaceholder'),
      groups: t('memberships.filter.contactGroups'),
      tags: t('memberships.filter.contactTags'),
    },
    testID: 'MembershipsFilter',
  });
  const ownCriteria = useChoices(Actions.fetchMembershipsDependencies());

  const choices = (field: 'memberships_types' | 'memberships_statuses', options: {id: Id; title: string}[]) => (
    <CheckboxRows options={options} chosen={draft[field]} onChange={(chosen) => change({[field]: chosen})} />
  );

  const rows: RowTable = {
    ...contactCriteria.rows,
    date: () => (
      <View style={styles.fields}>
        <DateRange
          start={draft.dateFilter.startDate}
          end={draft.dateFilter.endDate}
          onChange={({start, end}) => change({dateFilter: {startDate: start, endDate: end}})}
          testID="MembershipsFilter.dates"
        />
      </View>
    ),
    single_date: () => (
      <View style={styles.fields}>
        <Text style={styles.title}>{t('memberships.filter.memberSince')}</Text>
        <DateRange
          start={draft.memberSince}
          end={draft.dateFilter.endDate}
          onChange={({start}) => change({memberSince: start})}
          isStartOnly
          testID="MembershipsFilter.memberSince"
        />
      </View>
    ),
    memberships_types: () =>
      choices(
        'memberships_types',
        membershipsTypes.map(({id, name}) => ({id, title: name})),
      ),
    memberships_statuses: () =>
      choices(
        'memberships_statuses',
        membershipsStatuses.map(({id, label}) => ({id, title: label})),
      ),
  };

  const refetch = () => {
    dispatch(Actions.fetchUserMemberships(undefined, true));
    dispatch(Actions.fetchMembershipsStatistics());
  };
  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={countCriteria(draft) > 0}
      onApply={() => {
        dispatch(Actions.applyFilter({...draft, contact_display_name: draft.contact_display_name.trim()}));
        refetch();
      }}
      onClear={() => {
        dispatch(Actions.clearFilter());
        refetch();
      }}
      requests={[ownCriteria, contactCriteria.choices]}
      testID="MembershipsFilter"
    >
      <ConfiguredRows rows={AppConfig.memberships.filterList} table={rows} />
    </FilterPage>
  );
}

const {colors} = AppConfig;
const styles = StyleSheet.create({
  fields: {paddingHorizontal: 16, paddingBottom: 16},
  title: {fontSize: 14, lineHeight: 24, color: colors.textFieldLabel},
});
