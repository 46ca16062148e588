import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {CheckboxRows} from '#/ui-kit/filter/CheckboxRows';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {SearchField} from '#/ui-kit/inputs/SearchField';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {useParticipants} from '../components/useParticipants';
import type {ParticipantFilter} from '../types';

/** Narrows the participants by name, status and role, for all events alike. */
export default function ParticipantsFilter({componentId, eventId}: ScreenProps & {eventId: Id}) {
  const dispatch = useDispatch();
  const stored = useAppSelector(({events}) => events.participantFilter);
  const isApplied = useAppSelector(({events}) => events.useParticipantFilter);
  const statuses = useAppSelector(({events}) => events.participantStatuses);
  const roles = useAppSelector(({events}) => events.participantRolesByValue);
  const {refetch} = useParticipants(eventId, 'participant');
  const [filter, setFilter] = useState(stored);
  const change = (part: Partial<ParticipantFilter>) => setFilter((before) => ({...before, ...part}));
  const choices = useChoices(Actions.fetchEventsDependencies());
  const {name, status_id, role_id} = filter;

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={countCriteria(filter) > 0 || isApplied}
      onApply={() => {
        dispatch(Actions.applyParticipantFilter({...filter, name: name.trim()}));
        refetch();
      }}
      onClear={() => {
        dispatch(Actions.clearParticipantFilter());
        refetch();
      }}
      requests={[choices]}
      testID="ParticipantsFilter"
    >
      <SearchField
        value={name}
        onChangeText={(text) => change({name: text})}
        placeholder={`${t('contacts.filter.enterName')}...`}
        testID="ParticipantsFilter.name"
      />
      <ListSectionHeader title={t('events.filter.participantStatus')} />
      <CheckboxRows
        options={statuses.map(({id, label}) => ({id: String(id), title: label}))}
        chosen={status_id}
        onChange={(chosen) => change({status_id: chosen})}
      />
      <ListSectionHeader title={t('events.register.participantRole')} />
      <CheckboxRows
        options={Object.values(roles).map(({value, label}) => ({id: value, title: label}))}
        chosen={role_id}
        onChange={(chosen) => change({role_id: chosen})}
      />
    </FilterPage>
  );
}
