import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {useScreenVisible, useTopBar} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {useContactFields} from '#/modules/contacts/useContactFields';
import {Button} from '#/ui-kit/buttons/Button';
import {contactName} from '#/ui-kit/contact/contactName';
import {ProfileHeader} from '#/ui-kit/contact/ProfileHeader';
import {useMayEditContact} from '#/ui-kit/contact/useMayEditContact';
import type {ConfiguredRow, RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {getFilledDataFromProps} from '#/ui-kit/poll/answers';
import {answerText, questionText} from '#/ui-kit/poll/answerText';
import {QuestionMessages} from '#/ui-kit/poll/QuestionMessages';
import type {PollAnswers, PollQuestion} from '#/ui-kit/poll/types';
import {findProblems} from '#/ui-kit/poll/validateQuestionInput';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {useLastKnown} from '#/ui-kit/record/useLastKnown';
import {TwoColumnsRow} from '#/ui-kit/rows/TwoColumnsRow';
import {ActionSheetModal} from '#/ui-kit/sheets/ActionSheetModal';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {useInterview} from '../components/useInterview';
import {useStatusChange} from '../components/useStatusChange';
import {useRespondentPermissions} from '../permissions';
import {personalDataToSend, personalFields, withKnownData} from '../personalData';
import {Selectors} from '../slice';
import type {Respondent} from '../types';

type SurveyRespondentProps = ScreenProps & {surveyId: Id; contactId: Id};

/** A respondent's personal data, as far as the survey asks for it, and the button that opens the interview. */
export default function SurveyRespondent(props: SurveyRespondentProps) {
  const {componentId, surveyId, contactId} = props;
  // Kept, as a slow reservation may end now and replace the list by another interviewer's.
  const respondent = useLastKnown(useAppSelector(Selectors.surveyRespondent(contactId))) ?? {contact_id: contactId};
  const {survey_status} = respondent;
  const wasInterviewed = survey_status === 'Interviewed' || survey_status === 'GOTV';
  const statusChange = useStatusChange(surveyId);
  const isVisible = useScreenVisible(componentId);
  const [completed, setCompleted] = useState(wasInterviewed);
  // Not changed while the page lies below an interview or closes after one.
  if (isVisible && !statusChange.isChanging && completed !== wasInterviewed) setCompleted(wasInterviewed);
  return <RespondentPage key={String(completed)} {...props} {...{respondent, completed, statusChange}} />;
}

type RespondentPageProps = SurveyRespondentProps & {
  respondent: Respondent;
  completed: boolean;
  statusChange: ReturnType<typeof useStatusChange>;
};

const RespondentPage = (props: RespondentPageProps) => {
  const {surveyId, contactId, respondent, completed, statusChange} = props;
  const {display_name, image_URL, survey_status} = respondent;
  const mayRead = usePermission('contact.view.all') && !completed;
  const {contact, profile} = useContactFields({
    contactId,
    read: mayRead ? () => ContactsActions.fetchOrganizationData(contactId) : undefined,
  });
  const {survey, interview, page} = useInterview({...props, readMore: profile.refetch});
  const {canEdit, canRelease, canGoTV} = useRespondentPermissions();
  const canCorrect = useMayEditContact(contactId) && canEdit && !completed;
  const [isChoosing, setIsChoosing] = useState(false);
  const [changes, setChanges] = useState<PollAnswers>({});
  const [problems, setProblems] = useState<Record<string, string[]>>({});
  useUnsavedInput(Object.keys(changes).length > 0);

  const asked = personalFields(survey?.profileData ?? [], respondent, profile.isFetched ? contact : undefined);
  const allFields = completed
    ? withKnownData(interview?.profileData.length ? interview.profileData : asked, respondent)
    : asked;
  const fields = allFields.filter(({html_type}) => html_type);
  const answers = {...getFilledDataFromProps(fields, completed), ...changes};
  const toSend = personalDataToSend(fields, changes);
  const {first_name, last_name} = toSend;

  const more = iconButton('MoreButton', 'SurveyRespondent.moreButton', () => setIsChoosing(true));
  useTopBar(props.componentId, {rightButtons: !completed && (canRelease || canGoTV) ? [more] : []});

  const leave = () => leavePage(props);
  const edit = () => {
    setProblems({});
    void NavigationService.showModal('surveys.EditRespondentData', {
      passProps: {fields, filledData: answers, onSave: (saved) => setChanges({...changes, ...saved})},
    });
  };
  const start = () => {
    // Invalid data doesn't stop interviewers who can't correct it. The site checks it again.
    const found = canCorrect ? findProblems(fields, answers) : {};
    setProblems(found);
    if (Object.keys(found).length) return;
    void NavigationService.showModal('surveys.Survey', {
      passProps: {
        surveyId,
        contactId,
        display_name,
        title: survey?.surveyDetails.title,
        checkProfilePass: completed ? {} : toSend,
        completed,
        isFresh: true,
        onFinish: leave,
      },
    });
  };

  const table: RowTable = {
    header: () => (
      <ProfileHeader
        avatar={image_URL ? {uri: QuilleryUtils.fixImageURL(image_URL)} : Icons.BlankProfile}
        defaultAvatar={Icons.BlankProfile}
        svgImageSize={160}
        title={first_name && last_name ? `${first_name} ${last_name}` : contactName(display_name)}
        contactId={contactId}
        canEdit={canCorrect}
        onEditProfilePress={edit}
      />
    ),
    fields: () =>
      fields.map((field) => (
        <PersonalField
          key={field.field_id}
          field={field}
          text={answerText(field, answers[field.field_id], 'L')}
          messages={problems[field.field_id]}
        />
      )),
  };

  return (
    <RecordPage
      page={page}
      rows={ROWS}
      table={() => table}
      isBusy={statusChange.isChanging}
      testID="surveys.SurveyRespondent"
    >
      {survey_status !== 'GOTV' && (
        <>
          <ListItemSeparator kind="long" />
          {/* Repeated here, as the field may be scrolled out of view. */}
          <QuestionMessages messages={[...new Set(Object.values(problems).flat())]} />
          <Button
            primary
            title={t(completed ? 'surveys.respondent.view' : 'surveys.respondent.start')}
            onPress={start}
            style={styles.start}
            testID="SurveyRespondent.start"
          />
        </>
      )}
      <ActionSheetModal
        testID="ChangeRespondentStatusModal"
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onHide={(choice) => {
          if (choice === 'release' || choice === 'gotv') statusChange.change(choice, [contactId], {onDone: leave});
        }}
        items={[
          ...(canRelease ? [{key: 'release', title: t('surveys.respondent.release')}] : []),
          ...(canGoTV ? [{key: 'gotv', title: t('surveys.respondent.gotv')}] : []),
        ]}
      />
    </RecordPage>
  );
};

const ROWS: ConfiguredRow[] = [{type: 'header'}, {type: 'spacer'}, {type: 'fields'}];

type PersonalFieldProps = {field: PollQuestion; text: string; messages?: string[]};

const PersonalField = ({field, text, messages}: PersonalFieldProps) => (
  <>
    <TwoColumnsRow title={questionText(field)} text={text} />
    <QuestionMessages field={questionText(field)} messages={messages} />
    <ListItemSeparator />
  </>
);

const styles = StyleSheet.create({start: {margin: 10}});
