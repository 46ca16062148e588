import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {leavePage} from '#/core/navigation/leavePage';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as ActivitiesActions} from '#/modules/activities/actions';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {EditForm} from '#/ui-kit/form/EditForm';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {useEditForm} from '#/ui-kit/form/useEditForm';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';
import {getFilledDataFromProps} from '#/ui-kit/poll/answers';
import {useFetchState} from '#/ui-kit/status/useFetchState';

import {Actions} from '../actions';
import {CustomFieldInput} from '../components/CustomFieldInput';
import {changeOf, errorOf, isQuestionShown, toQuestion} from '../fields';
import {Selectors} from '../slice';
import type {FieldsOwner} from '../types';

type CustomFieldsFormProps = ScreenProps & FieldsOwner & {customGroupId: Id; title: string};

/** The form for one group of custom fields. Unchanged fields aren't sent. */
export default function CustomFieldsForm(props: CustomFieldsFormProps) {
  const {id, type, activityType, customGroupId} = props;
  const dispatch = useDispatch();
  const group = useAppSelector(Selectors.groupsOf(id, type)).customGroupsById[customGroupId];
  const questions = (group?.custom_fields ?? []).map(toQuestion);
  // The page below fetches the fields, and may still be doing so.
  const readFields = Actions.getCustomFieldsByEntityId(id, type, activityType);
  const request = useFetchState(readFields);
  const record = useFormRecord({stored: getFilledDataFromProps(questions), isNew: false});
  const {fields: answers, change, changesList, toSend} = record;
  const invalid = questions.filter((question) => errorOf(question, answers[question.field_id]));

  /** Returns the changed values, keyed by the fields' ids or by the names that the site expects. */
  const changesBy = (key: 'field_id' | 'name') =>
    Object.fromEntries(
      questions.flatMap((question) => {
        const value = changeOf(question, answers[question.field_id], toSend(question.field_id, true));
        return value === undefined ? [] : [[question[key], value]];
      }),
    );

  const form = useEditForm({
    ...props,
    findProblem: () => (invalid.length ? {field: invalid[0].field_id} : undefined),
    readFirst: changesList ? readFields : undefined,
    save: () =>
      type === 'Activity'
        ? ActivitiesActions.updateActivityCustomFieldsRequest({activity_id: id, ...changesBy('name')})
        : ContactsActions.requestUpdateContact({contactId: id, id, contact_type: type, ...changesBy('name')}),
    saveFailure: t('customFields.customeFieldsForm.error.errorSaving'),
    onSaved: () => {
      dispatch(Actions.updateCustomFieldsFromForm(id, type, customGroupId, changesBy('field_id')));
      leavePage(props);
    },
  });

  const summary = () => {
    if (!form.hadProblem || !invalid.length) return '';
    const missing = t('customFields.customeFieldsForm.validation.requiredField');
    const errors = invalid.map((question) => errorOf(question, answers[question.field_id]));
    if (errors.includes(missing)) return t('customFields.customeFieldsForm.validation.fillRequired');
    return `${invalid[0].title}: ${errors[0]}`;
  };

  return (
    <EditForm form={form} header={<ErrorLine message={summary()} />} requests={[request]} testID="CustomFieldsForm">
      <View style={styles.fields}>
        {questions.filter(isQuestionShown).map((question) => (
          <CustomFieldInput
            key={question.field_id}
            question={question}
            answer={answers[question.field_id]}
            onChange={(answer) => change({[question.field_id]: answer})}
            error={form.hadProblem ? errorOf(question, answers[question.field_id]) : undefined}
          />
        ))}
      </View>
    </EditForm>
  );
}

// Options span the full width, so the form's padding is undone.
const styles = StyleSheet.create({fields: {marginHorizontal: -16}});
