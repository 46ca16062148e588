import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {PageId} from '#/core/navigation/types';
import type {Id} from '#/core/utils/values';
import {useContactCriteria} from '#/modules/contacts/useContactCriteria';
import {TagButton} from '#/ui-kit/buttons/TagButton';
import {toggled} from '#/ui-kit/filter/Checklist';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {FormField} from '#/ui-kit/form/FormField';
import {ConfiguredRows, type ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';

import type {ReservingCriteria, RespondentsFilter} from '../types';
import {InterviewerField} from './InterviewerField';

type RespondentsFilterFormProps<Filter> = {
  componentId: PageId;
  /** The initial values. The statuses are only shown if `survey_status` is among them. */
  filter: Filter;
  applyFilter: (filter: Filter) => void;
  clearFilter: () => void;
  /** Applying the filter opens a further page. */
  leadsOn?: boolean;
  interviewerId: Id;
  setInterviewer: (id: Id) => void;
  selectOnlyInterviewersWithRespondents?: boolean;
  testID: string;
};

/** The interviewer and the criteria, for the list of respondents or for the contacts to reserve. */
export const RespondentsFilterForm = <Filter extends ReservingCriteria & Partial<RespondentsFilter>>(
  props: RespondentsFilterFormProps<Filter>,
) => {
  const {componentId, filter, applyFilter, clearFilter, leadsOn, testID} = props;
  const [draft, setDraft] = useState(filter);
  const change = (part: Partial<RespondentsFilter>) => setDraft((before) => ({...before, ...part}));
  const {display_name, contact_type, group, street_address, city, survey_status: statuses} = draft;

  const {rows, choices} = useContactCriteria({
    criteria: {contact_display_name: display_name, contact_type, contact_groups: group, contact_tags: []},
    onChange: (part) =>
      change({
        display_name: part.contact_display_name ?? display_name,
        contact_type: part.contact_type ?? contact_type,
        group: part.contact_groups ?? group,
      }),
    texts: {search: `${t('contacts.filter.enterName')}...`, groups: t('groups.groupsScreen.screenTitle')},
    testID,
  });

  const addressField = (field: 'street_address' | 'city', placeholder: string) => (
    <FormField
      value={draft[field]}
      onChangeText={(text) => change({[field]: text})}
      accessibilityLabel={placeholder}
      placeholder={`${placeholder}...`}
      testID={`${testID}.${field}`}
    />
  );

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria
      onApply={() => {
        // Phones' keyboards add a space after each word that they complete.
        const texts = {display_name: display_name.trim(), street_address: street_address.trim(), city: city.trim()};
        applyFilter({...draft, ...texts});
      }}
      leadsOn={leadsOn}
      onClear={clearFilter}
      requests={[choices]}
      testID={testID}
    >
      <ListSectionHeader title={t('surveys.surveyDetails.interviewer')} />
      <InterviewerField
        selectedId={props.interviewerId}
        selectOnlyInterviewersWithRespondents={props.selectOnlyInterviewersWithRespondents}
        onEditInterviewer={props.setInterviewer}
      />
      <ConfiguredRows rows={CONTACT_ROWS} table={rows} />
      <View style={styles.fields}>
        {addressField('street_address', t('surveys.reservedRespondents.streetAddress'))}
        {addressField('city', t('surveys.reservedRespondents.city'))}
        {statuses && (
          <View style={styles.chips}>
            {Object.values(AppConfig.surveys.statusesData).map(({id, label}) => (
              <TagButton
                key={id}
                itemName={id}
                itemLabel={t(label)}
                selected={statuses.includes(id)}
                onPress={() => change({survey_status: toggled(statuses, id)})}
              />
            ))}
          </View>
        )}
      </View>
    </FilterPage>
  );
};

const CONTACT_ROWS: ConfiguredRow[] = [
  {type: 'header', title: 'surveys.surveyDetails.respondents'},
  {type: 'search'},
  {type: 'header', title: 'contacts.filter.contactType'},
  {type: 'contact_types'},
  {type: 'spacer'},
  {type: 'contribution_groups'},
];

const styles = StyleSheet.create({
  fields: {paddingHorizontal: 16, paddingBottom: 16},
  chips: {flexDirection: 'row', flexWrap: 'wrap', marginTop: 8, marginHorizontal: -4},
});
