import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear, useTopBar} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {ActionSheetModal} from '#/ui-kit/ActionSheetModal';
import {Button} from '#/ui-kit/Button';
import type {ConfiguredRow, RowTable} from '#/ui-kit/ConfiguredList';
import {contactName} from '#/ui-kit/contactName';
import {ListItemSeparator} from '#/ui-kit/ListItemSeparator';
import {getFilledDataFromProps} from '#/ui-kit/poll/answers';
import {answerText, questionText} from '#/ui-kit/poll/answerText';
import {QuestionMessages} from '#/ui-kit/poll/QuestionMessages';
import type {PollAnswers, PollQuestion} from '#/ui-kit/poll/types';
import {findProblems} from '#/ui-kit/poll/validateQuestionInput';
import {ProfileHeader} from '#/ui-kit/ProfileHeader';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {iconButton} from '#/ui-kit/topBar/iconButton';
import {TwoColumnsRow} from '#/ui-kit/TwoColumnsRow';
import {useContactEditRight} from '#/ui-kit/useContactEditRight';

import {useInterview} from '../components/useInterview';
import {useStatusChange} from '../components/useStatusChange';
import {personalDataToSend, personalFields} from '../personalData';
import {useRespondentRights} from '../rights';
import {Selectors} from '../slice';

/** Who is to be asked, or was: the personal data that the survey wants to know, and the way to the interview. */
export default function SurveyRespondent(props: ScreenProps & {surveyId: Id; contactId: Id}) {
  const {surveyId, contactId} = props;
  const dispatch = useDispatch();
  const respondent = useAppSelector(Selectors.surveyRespondent(contactId)) ?? {contact_id: contactId};
  const contact = useAppSelector(ContactsSelectors.contact(contactId));
  const {display_name, image_URL, survey_status} = respondent;
  // While the page slides away after an interview, it stays what it was.
  const [completed] = useState(survey_status === 'Interviewed' || survey_status === 'GOTV');
  const {survey, interview, reading} = useInterview({...props, completed});
  const {canEdit, canRelease, canGoTV} = useRespondentRights();
  const canCorrect = useContactEditRight(contactId) && canEdit && !completed;
  const {isChanging, change} = useStatusChange(surveyId);
  const [isChoosing, setIsChoosing] = useState(false);
  const [changes, setChanges] = useState<PollAnswers>({});
  const [problems, setProblems] = useState<Record<string, string[]>>({});

  useFirstAppear(() => void (completed || dispatch(ContactsActions.checkDownloadContacts([contactId]))));

  const told = interview?.profileData.length
    ? interview.profileData
    : personalFields(survey?.profileData ?? [], respondent, contact);
  const fields = told.filter(({html_type}) => html_type);
  const answers = {...getFilledDataFromProps(fields, completed), ...changes};
  const named = (name: string) => String(answers[fields.find((field) => field.name === name)?.field_id ?? ''] ?? '');
  const [first, last] = [named('first_name'), named('last_name')];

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
    // Whoever can't put the data right isn't kept from asking: the site decides.
    const found = canCorrect ? findProblems(fields, answers) : {};
    setProblems(found);
    if (Object.keys(found).length) return;
    void NavigationService.showModal('surveys.Survey', {
      passProps: {
        surveyId,
        contactId,
        display_name,
        title: survey?.surveyDetails.title,
        checkProfilePass: completed ? {} : personalDataToSend(fields, changes),
        completed,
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
        title={first && last ? `${first} ${last}` : contactName(display_name)}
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
    <RecordPage page={reading} rows={ROWS} table={() => table} isBusy={isChanging} testID="surveys.SurveyRespondent">
      {survey_status !== 'GOTV' && (
        <>
          <ListItemSeparator kind="long" />
          {/* The field may be out of sight. */}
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
          if (choice === 'release' || choice === 'gotv') change(choice, [contactId], {onDone: leave});
        }}
        items={[
          ...(canRelease ? [{key: 'release', title: t('surveys.respondent.release')}] : []),
          ...(canGoTV ? [{key: 'gotv', title: t('surveys.respondent.gotv')}] : []),
        ]}
      />
    </RecordPage>
  );
}

const ROWS: ConfiguredRow[] = [{type: 'header'}, {type: 'spacer'}, {type: 'fields'}];

type PersonalFieldProps = {field: PollQuestion; text: string; messages?: string[]};

const PersonalField = ({field, text, messages}: PersonalFieldProps) => (
  <>
    <TwoColumnsRow title={questionText(field)} text={text} />
    <QuestionMessages messages={messages} />
    <ListItemSeparator />
  </>
);

const styles = StyleSheet.create({start: {margin: 10}});
