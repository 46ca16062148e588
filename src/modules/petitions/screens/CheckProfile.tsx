/*
 * Asks the signer for the personal data that a petition requests, then opens the petition itself
 * with that data. The questions come from the users' or the visitors' module and are narrowed to
 * the supported fields; typed values are laid over the stored profile. Input is cleaned and
 * checked on every render, but messages appear only after Start is pressed. Once the input is
 * valid it travels on as `checkProfilePass`, and this page closes when the store reports the
 * signature.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {leavePage} from '#/core/navigation/leavePage';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {useStateChange} from '#/core/utils/useStateChange';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {useContactFields} from '#/modules/contacts/useContactFields';
import {keyboard} from '#/platform/keyboard';
import {Button} from '#/ui-kit/buttons/Button';
import {BirthdayField} from '#/ui-kit/form/BirthdayField';
import {FormField} from '#/ui-kit/form/FormField';
import {FormPage} from '#/ui-kit/form/FormPage';
import {GenderField} from '#/ui-kit/form/GenderField';
import {personFields} from '#/ui-kit/form/personFields';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import type {TextInputProps} from '#/ui-kit/inputs/TextInput';
import {optionsOf} from '#/ui-kit/poll/answers';
import {questionText} from '#/ui-kit/poll/answerText';
import {QuestionMessages} from '#/ui-kit/poll/QuestionMessages';
import type {PollQuestion} from '#/ui-kit/poll/types';
import {useRecord} from '#/ui-kit/record/useRecord';
import {PagePlaceholder} from '#/ui-kit/status/PagePlaceholder';
import {Text} from '#/ui-kit/Text';

import {usePetitionModule} from '../components/usePetitionModule';
import {
  askedFields,
  cleanProfile,
  findProblems,
  profileToSend,
  type AskedField,
  type ProfileField,
  type ProfileInput,
  type ProfileProblems,
} from '../profileInput';

type CheckProfileProps = ScreenProps & {petitionId: Id; contactId?: Id; title?: string};

/** The form for the signer's personal data. For users it is filled in from their profile. */
export default function CheckProfile(props: CheckProfileProps) {
  const {petitionId, contactId, title} = props;
  const {isVisitor, Actions, isSigned, questionsReadBy} = usePetitionModule();
  // The same request also finds the stored questions by its key, such as `readPetitionProfile-12`
  // for petition 12.
  const read = () => Actions.fetchCheckProfile({petitionId});
  const page = useRecord({...props, stored: questionsReadBy(read()), read});
  // Empty until the questions arrive, so that the hooks below still run on every render. The early
  // return has to stay after them.
  const asked = askedFields(page.record ?? []);
  const {input, known, change, isChanged, genders, profile} = useProfileInput(asked, contactId);
  const [problems, setProblems] = useState<ProfileProblems>({});
  const {scrollProps, placeRow, scrollToRow} = useFormScroll();
  // Only fields that the petition asks for count, compared with the stored profile. Typing a value
  // and then restoring the old one leaves nothing unsaved.
  useUnsavedInput(isChanged);

  // Closes this page after the signature, even below the questions or if these were closed before the response came.
  useStateChange(isSigned(petitionId), (isNow) => isNow && leavePage(props));

  // An emptied employer falls back to the stored one here, so it is checked and sent with that
  // value.
  const checked = cleanProfile(input, known.current_employer);
  const present = findProblems(checked, asked, known);

  // Shows the cleaned values and the problems first, then either scrolls to the first invalid
  // field in the petition's order or opens the petition. It works with `checked` and `present`
  // from this render, so it need not wait for the state updates.
  const start = () => {
    keyboard.dismiss();
    // Writes the cleaned values back, so that the form shows what is sent: " Ada " becomes "Ada".
    for (const {field} of asked) if (checked[field] !== input[field]) change(field, checked[field]);
    setProblems(present);
    const invalid = asked.find(({field}) => present[field]);
    if (invalid) return scrollToRow(invalid.field);
    void NavigationService.showModal(isVisitor ? 'publicPetitions.PublicPetition' : 'petitions.Petition', {
      passProps: {
        petitionId,
        contactId,
        title: title || t('petitions.petitionsScreen.petitionCompletionTitle'),
        checkProfilePass: profileToSend(checked, asked, profile.isFetched),
      },
    });
  };

  // Only the questions hold the form back, as they decide its fields. A profile that is loading or
  // has failed is passed to the form as one of its `requests` instead.
  if (!page.record) return <PagePlaceholder request={page} />;
  return (
    <FormPage scrollProps={scrollProps} isBusy={false} requests={[profile]} style={styles.form}>
      <Text style={styles.title} accessibilityRole="header">
        {t(isVisitor ? 'petitions.checkProfile.titleForAnonymous' : 'petitions.checkProfile.title')}
      </Text>
      {!isVisitor && <Text style={styles.info}>{t('petitions.checkProfile.info')}</Text>}
      {asked.map(({field, question}) => {
        // Set when Start is pressed, and hidden once the field is valid, even if the site's data has filled it in.
        const problem = present[field] && problems[field];
        // The row's position is noted on layout, under the field's name that `start` later scrolls
        // to.
        return (
          <View key={field} onLayout={placeRow(field)}>
            <ProfileControl
              field={field}
              question={question}
              value={input[field]}
              error={problem}
              genders={genders}
              onChange={(value) => {
                // Typing removes the field's message. A value that is still wrong is reported
                // again only at the next press of Start.
                change(field, value);
                setProblems({...problems, [field]: undefined});
              }}
            />
            <View style={styles.messages}>
              <QuestionMessages field={questionText(question)} messages={problem ? [problem] : []} />
            </View>
          </View>
        );
      })}
      <Button primary title="Start" onPress={start} style={styles.start} testID="CheckProfile.start" />
    </FormPage>
  );
}

/**
 * Returns the form's values: what was typed, and otherwise the contact's profile. Until the profile is fetched the form
 * is empty, so that it shows what will be sent. If that fails, the required fields can still be typed.
 */
const useProfileInput = (asked: AskedField[], contactId?: Id) => {
  const {contact: stored, profile} = useContactFields({
    contactId,
    read: () => ContactsActions.fetchUserData(contactId),
  });
  // Holds only the fields that were changed, so a profile that arrives later fills in the others
  // without overwriting typed text.
  const [typed, setTyped] = useState<Partial<ProfileInput>>({});
  // The store may already hold this contact from another request, so its presence alone does not
  // show that the profile was fetched.
  const contact = profile.isFetched ? stored : undefined;
  const gendersByName = useAppSelector(({contacts}) => contacts.contactGenderByName);
  const genderQuestion = asked.find(({field}) => field === 'gender')?.question;
  // The site's list of genders is only fetched with a user's profile. Visitors choose from the question's options.
  const offered = genderQuestion ? optionsOf(genderQuestion) : [];
  // Both sources give options with the same keys, and the site's list wins if it has entries. A
  // question's option without a name is named after its value, so the value 2 gives the name "2".
  const genders = Object.keys(gendersByName).length
    ? Object.values(gendersByName)
    : offered.map(({id = '', value: option, label = '', name = String(option)}) => ({id, value: option, label, name}));

  // Missing values become empty strings, which the checks and comparisons rely on. A birth date is
  // cut to its first ten characters, so "1990-05-17 00:00:00" becomes "1990-05-17". The profile
  // stores the gender's value, while the form works with its name, so it is looked up in
  // `genders`.
  const known: ProfileInput = {
    first_name: contact?.first_name ?? '',
    last_name: contact?.last_name ?? '',
    email: contact?.email ?? '',
    birth_date: contact?.birth_date?.slice(0, 10) ?? '',
    current_employer: contact?.current_employer ?? '',
    job_title: contact?.job_title ?? '',
    gender: genders.find((option) => sameId(option.value, contact?.gender_id))?.name ?? '',
  };
  // Typed values win even when empty, so a cleared job title stays cleared instead of returning to
  // the stored one.
  const input = {...known, ...typed};
  return {
    input,
    /** What the site has stored. */
    known,
    isChanged: asked.some(({field}) => input[field] !== known[field]),
    genders,
    profile,
    // `start` can change several fields in a row. The updater function builds each change on the
    // one before; spreading `typed` directly would keep only the last.
    change: (field: ProfileField, text: string) => setTyped((before) => ({...before, [field]: text})),
  };
};

/**
 * The job title has no entry and so keeps the default label of `ProfileControl`. Gender and birth
 * date have controls of their own.
 */
const TEXT_FIELDS: Partial<Record<ProfileField, TextInputProps>> = {
  first_name: {label: 'First name', ...personFields.firstName},
  last_name: {label: 'Last name', ...personFields.lastName},
  email: {label: 'Email', ...personFields.email},
  current_employer: {label: 'Current employer'},
};

/**
 * All values are strings: the gender is an option's `name`, and the birth date is a day such as
 * "1990-05-17".
 */
type ProfileControlProps = {
  field: ProfileField;
  question: PollQuestion;
  value: string;
  error?: string;
  genders: {id: Id; name: string; label: string}[];
  onChange: (value: string) => void;
};

const ProfileControl = ({field, question, value, error, genders, onChange}: ProfileControlProps) => {
  if (field === 'gender') return <GenderField options={genders} gender={value} onChange={onChange} />;
  if (field === 'birth_date') {
    return <BirthdayField day={value} onChange={onChange} earliest={earliestDay(question)} error={error} />;
  }
  // The spread follows the default label, so an entry in `TEXT_FIELDS` replaces it. Swapping the
  // two would label every text field as a job title.
  return (
    <FormField
      label={t('contacts.editContact.jobTitle')}
      {...TEXT_FIELDS[field]}
      value={value}
      onChangeText={onChange}
      error={error}
      testID={`CheckProfile.${field}`}
    />
  );
};

/** `start_date_years` is either the first year or the number of years back. */
const earliestDay = ({start_date_years}: PollQuestion) => {
  // A missing value or one that is not a number gives NaN, which like 0 means that there is no
  // earliest day.
  const years = Number(start_date_years);
  if (!years) return undefined;
  // Values above 999 are taken as a year: "1920" gives 1920, whereas "100" gives 1930 when the
  // current year is 2030.
  const firstYear = years > 999 ? years : new Date().getFullYear() - years;
  return new Date(DateUtils.timestampForDate(firstYear, 0, 1));
};

const {colors, fonts} = AppConfig;
/**
 * The side margins of -16 on `messages` cancel the form's padding of 16, so the two numbers must
 * change together.
 */
const styles = StyleSheet.create({
  form: {paddingHorizontal: 16, paddingBottom: 16},
  title: {marginTop: 16, fontFamily: fonts.semiBold, fontSize: 20, lineHeight: 24, color: colors.title},
  info: {marginTop: 8, fontSize: 14, lineHeight: 19, color: colors.subtitle},
  messages: {marginHorizontal: -16},
  start: {marginTop: 24},
});
