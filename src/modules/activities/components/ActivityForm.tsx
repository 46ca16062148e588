import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {QuilApiError} from '#/core/api/RestApi';
import {siteMessage} from '#/core/api/siteMessage';
import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {ContactsField} from '#/modules/search/ContactsField';
import {EditForm} from '#/ui-kit/form/EditForm';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';
import {FormField} from '#/ui-kit/form/FormField';
import {StartField} from '#/ui-kit/form/StartField';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';
import {useEditForm, type Problem} from '#/ui-kit/form/useEditForm';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {OPEN_CASE} from '../permissions';
import {Selectors} from '../slice';
import {RenderPriority} from './RenderPriority';
import type {ActivityFields} from './useActivityFields';

export type ActivityFormProps = {
  /** Whether an existing activity is changed: its type stays the same, and its title may be short. */
  editable?: boolean;
  /** The contact that a new activity is for; by default the user. */
  contactId?: Id;
  caseId?: Id;
  /** The contact to store as the creator of a case's activity. No page sets it; editions may. */
  caseContactId?: Id;
};

type Props = ScreenProps &
  ActivityFormProps & {
    fields: ActivityFields;
    onSaved: (subject: string) => void;
  };

const MIN_SUBJECT_LENGTH = 4;
/** The site's error code for an invalid date. */
const WRONG_DATE = '2001';

export const ActivityForm = (props: Props) => {
  const {componentId, editable, contactId, caseId, caseContactId, onSaved} = props;
  const {activity, fields, change, request, readFirst, toSave} = props.fields;
  const userId = useAppSelector(({auth}) => auth.userId);
  const types = useAppSelector(Selectors.activityTypes).all ?? [];
  const statuses = Object.values(useAppSelector(Selectors.activityStatuses));
  const priorities = Object.values(useAppSelector(Selectors.activityPriorities));
  const choices = useChoices(Actions.fetchActivityDependencies());
  const durations = Object.entries(useAppSelector(Selectors.activityDuration));
  const isForOther = contactId !== undefined && !sameId(contactId, userId);
  const [isDateRefused, setIsDateRefused] = useState(false);

  const findProblem = (): Problem | undefined => {
    const {subject, date, type, status} = fields;
    if (!editable && (subject.length < MIN_SUBJECT_LENGTH || !subject.trim())) {
      return {message: 'activities.creation.subjectError', field: 'subject'};
    }
    if (!date) return {message: 'activities.creation.startDateError', field: 'date'};
    if (!type) return {message: 'activities.creation.selectedTypeError', field: 'type'};
    return status ? undefined : {message: 'activities.creation.selectedStatusError', field: 'status'};
  };

  const form = useEditForm({
    componentId,
    saveTestID: 'CreateActivity.doneButton',
    cancelTestID: 'CreateActivity.cancelButton',
    findProblem,
    readFirst,
    save: () =>
      Actions.updateActivityRequest({
        ...toSave(),
        formId: componentId,
        activityId: activity?.id ?? '',
        caseId: caseId ?? '',
        contactId: caseContactId ?? (activity ? activity.source_contact_id : userId),
      }),
    saveFailure: (error) => {
      setIsDateRefused(error instanceof QuilApiError && String(error.code) === WRONG_DATE);
      return siteMessage(error);
    },
    onSaved: () => onSaved(fields.subject),
  });

  const duration = {
    label: t('activities.creation.durationTitle'),
    value: fields.duration,
    onChange: (value: string) => change({duration: value}),
    testID: 'CreateActivity.duration',
  };

  return (
    <EditForm
      form={form}
      requests={[request, choices]}
      testID="CreateActivityScreen"
      errorTestID="CreateActivity.error"
    >
      <FormField
        label={t('activities.creation.subject')}
        value={fields.subject}
        onChangeText={(subject) => change({subject})}
        maxLength={255}
        error={form.hasError('subject')}
        testID="CreateActivity.name"
      />
      <StartField
        date={fields.date}
        onChange={(date) => {
          change({date});
          setIsDateRefused(false);
        }}
        error={form.hasError('date') || isDateRefused}
        testID="CreateActivity.start"
      />
      {durations.length ? (
        <TypesPickerField
          fieldLabel={duration.label}
          selectedValue={duration.value}
          onValueChange={duration.onChange}
          renderOptions={optionsWithNone(
            t('activities.creation.emptyDuration'),
            durations.map(([value, label]) => ({value, label})),
          )}
          testID={duration.testID}
        />
      ) : (
        <FormField
          label={duration.label}
          value={duration.value}
          onChangeText={duration.onChange}
          keyboardType="numeric"
          maxLength={9}
          testID={duration.testID}
        />
      )}
      <TypesPickerField
        fieldLabel={t('activities.creation.statusTitle')}
        selectedValue={fields.status}
        onValueChange={(status) => change({status})}
        renderOptions={optionsWithNone(t('activities.creation.emptyStatus'), statuses)}
        error={form.hasError('status')}
        testID="CreateActivity.statusTitle"
      />
      {!editable && activity?.['activity_type_id.label'] !== OPEN_CASE.label && (
        <TypesPickerField
          fieldLabel={t('activities.creation.typePicker')}
          selectedValue={fields.type}
          onValueChange={(type) => change({type})}
          renderOptions={optionsWithNone(
            t('activities.creation.emptyType'),
            types.filter(({id}) => !sameId(id, OPEN_CASE.id)),
          )}
          error={form.hasError('type')}
          testID="CreateActivity.typePicker"
        />
      )}
      <FieldTitle>{t('activities.creation.priorityTitle')}</FieldTitle>
      <View role="radiogroup" aria-label={t('activities.creation.priorityTitle')} style={styles.priorities}>
        {priorities.map((priority) => (
          <RenderPriority
            key={priority.value}
            item={priority}
            selected={priority.name === fields.priority}
            onPress={(name) => change({priority: name})}
          />
        ))}
      </View>
      <ContactsField
        title={t('activities.details.assigneeContacts')}
        ids={fields.assignees}
        onChange={(assignees) => change({assignees})}
        testID="CreateActivity.assignees"
      />
      <ContactsField
        title={t('activities.details.targetContacts')}
        ids={fields.targets}
        onChange={(targets) => change({targets})}
        fixedId={isForOther ? contactId : undefined}
        testID="CreateActivity.targets"
      />
      <FormField
        label={t('activities.creation.desctiption')}
        value={fields.details}
        onChangeText={(details) => change({details})}
        multiline
        returnKeyType="default"
        testID="CreateActivity.Details"
      />
    </EditForm>
  );
};

const styles = StyleSheet.create({
  priorities: {minHeight: 48, flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4},
});
