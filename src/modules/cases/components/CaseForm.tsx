import {useEffect} from 'react';
import {useDispatch, useStore} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import type {RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils, type Offset} from '#/core/utils/DateUtils';
import {toHtml, toPlainText} from '#/core/utils/htmlText';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {ContactsField} from '#/modules/search/ContactsField';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {ChoiceChips} from '#/ui-kit/form/ChoiceChips';
import {EditForm} from '#/ui-kit/form/EditForm';
import {FormField} from '#/ui-kit/form/FormField';
import {StartField} from '#/ui-kit/form/StartField';
import {optionsWithNone, TypesPickerField} from '#/ui-kit/form/TypesPickerField';
import {useEditForm, type Problem} from '#/ui-kit/form/useEditForm';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';
import {ConfiguredRows, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {useLastKnown} from '#/ui-kit/record/useLastKnown';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {Case} from '../types';

type CaseFormProps = ScreenProps & {
  caseId?: Id;
  isDashboard?: boolean;
  onSaved: (title: string, caseId: Id) => void;
};

type Fields = {
  title: string;
  /** Milliseconds since 1970; 0 for none. */
  date: number;
  duration: string;
  type: Id;
  /** The status' name. */
  status: string;
  clientId?: Id;
  details: string;
};

const NEW_CASE: Fields = {title: '', date: 0, duration: '', type: '', status: 'Open', details: ''};
const MIN_TITLE_LENGTH = 4;

const fieldsOf = (item: Case, serverOffset: Offset): Fields => ({
  title: item.subject ?? '',
  date: item.start_date ? DateUtils.createMomentTimeByServerOffset(item.start_date, serverOffset).valueOf() : 0,
  duration: String(item.duration ?? ''),
  type: item.case_type_id ?? '',
  status: item['status_id.name'] ?? '',
  clientId: item.contact_id?.[1],
  details: toPlainText(item.details),
});

/** The form for creating or changing a case. Unchanged fields aren't sent. */
export const CaseForm = ({caseId, isDashboard, onSaved, ...page}: CaseFormProps) => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const offset = useServerOffset();
  const {caseTypes, caseStatuses} = useAppSelector(({cases}) => cases);
  const choices = useChoices(Actions.fetchCaseDependencies());
  const item = useLastKnown(useAppSelector(Selectors.case(caseId ?? '')));
  const stored = item ? fieldsOf(item, offset) : NEW_CASE;
  const {fields, change, isChanged, toSend, ...request} = useFormRecord({
    stored,
    isNew: !caseId,
    read: () => Actions.fetchOneRequest(caseId!),
  });

  const storedClientId = stored.clientId;
  useEffect(() => {
    if (storedClientId) dispatch(ContactsActions.checkDownloadContacts([storedClientId]));
  }, [storedClientId, dispatch]);

  const findProblem = (): Problem | undefined => {
    const {title, date, clientId, type} = fields;
    if (title.length < MIN_TITLE_LENGTH || !title.trim()) return {message: 'cases.newCase.titleError', field: 'title'};
    if (!date) return {message: 'cases.newCase.startDateError', field: 'date'};
    if (!clientId) return {message: 'cases.newCase.contactError', field: 'contact'};
    return type ? undefined : {message: 'cases.newCase.selectedTypeError', field: 'type'};
  };

  const form = useEditForm({
    ...page,
    saveTestID: 'AddCase.saveButton',
    cancelTestID: 'AddCase.cancelButton',
    isUntouched: !isChanged,
    findProblem,
    save: () => {
      const isNewClient = storedClientId !== undefined && !sameId(storedClientId, fields.clientId);
      return Actions.updateCaseRequest({
        caseId,
        formId: page.componentId,
        contactId: storedClientId ?? fields.clientId,
        reasignContactId: isNewClient ? fields.clientId : undefined,
        typeId: toSend('type', fields.type),
        statusId: toSend('status', fields.status || undefined),
        subject: toSend('title', fields.title.trim()),
        details: toSend('details', toHtml(fields.details)),
        duration: toSend('duration', fields.duration.replace(/\D/g, '')),
        date: toSend('date', fields.date),
      });
    },
    onSaved: () => onSaved(fields.title.trim(), store.getState().cases.updatedCaseId ?? caseId ?? ''),
  });

  const hasTexts = !(isDashboard && caseId);
  const rows: RowTable = {
    title: () => (
      <FormField
        label={t('cases.newCase.caseTitle')}
        value={fields.title}
        onChangeText={(title) => change({title})}
        autoCapitalize="sentences"
        maxLength={128}
        error={form.hasError('title')}
        testID="AddCase.title"
      />
    ),
    date: () => (
      <StartField
        date={fields.date}
        onChange={(date) => change({date})}
        error={form.hasError('date')}
        testID="AddCase.start"
      />
    ),
    duration: () =>
      hasTexts && (
        <FormField
          label={t('activities.creation.durationTitle')}
          value={fields.duration}
          onChangeText={(duration) => change({duration})}
          keyboardType="numeric"
          maxLength={9}
          testID="AddCase.duration"
        />
      ),
    type: () => (
      <TypesPickerField
        fieldLabel={t('cases.newCase.caseType')}
        selectedValue={fields.type}
        onValueChange={(type) => change({type})}
        renderOptions={optionsWithNone(
          t('cases.emptyState.emptyType'),
          caseTypes.map(({id, title}) => ({value: id, label: title})),
        )}
        error={form.hasError('type')}
        testID="AddCase.type"
      />
    ),
    status: () => (
      <ChoiceChips
        title={t('cases.newCase.caseStatus')}
        options={caseStatuses.map(({name, label}) => ({value: name, label}))}
        chosen={fields.status}
        onChange={(status) => change({status})}
      />
    ),
    contact: () => (
      <ContactsField
        title={t('cases.newCase.caseContact')}
        ids={fields.clientId ? [fields.clientId] : []}
        onChange={([clientId]) => change({clientId})}
        isSingle
        testID="AddCase.client"
      />
    ),
    details: () =>
      hasTexts && (
        <FormField
          label={t('cases.newCase.caseDetails')}
          value={fields.details}
          onChangeText={(details) => change({details})}
          autoCapitalize="sentences"
          multiline
          returnKeyType="default"
          testID="AddCase.details"
        />
      ),
  };

  return (
    <EditForm form={form} requests={[request, choices]} testID="cases.AddCase" errorTestID="AddCase.error">
      <ConfiguredRows rows={AppConfig.cases.addCaseList} table={rows} />
    </EditForm>
  );
};
