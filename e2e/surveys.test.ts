import {giveKeyboard, raiseKeyboard} from './onScreenKeyboard';
import {until} from './until';
import {usePhone} from './usePhone';

const stage = usePhone({phone: {width: 360}});

const rows = (words?: string | RegExp) =>
  stage.page.locator('[data-testid^="RespondentRow."]').filter({visible: true, hasText: words});

const tap = (row: ReturnType<typeof rows>) => row.click();
const choose = (words: string) => stage.text(words).click();

/** Logs in and opens the respondents of a survey. */
const openSurvey = async (title: string, login = 'staff') => {
  const page = await stage.logIn(login);
  await page.getByRole('button', {name: 'Menu'}).filter({visible: true}).first().click();
  await stage.press('MoreScreen.surveys');
  await choose(title);
  await stage.press('SurveyDetails.respondents');
  await rows().first().waitFor();
};

const contactNamed = (name: string) =>
  stage.site.site.tables.all('Contact').find(({display_name}) => display_name === name)!;

it('completes an interview whose response is lost, and goes on to the next respondent', async () => {
  const {tables} = stage.site.site;
  const survey = tables.where('Survey', 'title', 'Warm homes')[0];
  const asked = tables
    .where('SurveyRespondent', 'survey_id', survey.id)
    .map((row) => tables.find('Contact', row.contact_id)!);
  const [anna] = asked;
  tables.change('Contact', anna, {first_name: 'Anna Maria', last_name: 'Lopez', display_name: 'Anna Maria Lopez'});
  for (const {id} of tables.where('Email', 'contact_id', anna.id)) tables.remove('Email', id);
  const {first_name, last_name, job_title, birth_date, gender_id} = anna;

  await openSurvey('Warm homes');
  await tap(rows('Anna Maria Lopez'));
  await stage.press('SurveyRespondent.start');
  await stage.text('Please fill in the required fields').waitFor();
  await stage.press('ProfileHeader.editButton');
  await stage.type('QuestionControl.email-Primary', 'anna@river.example');
  await stage.press('EditRespondentData.save');
  await stage.press('SurveyRespondent.start');
  await choose('Yes');
  await stage.press('Poll.next');
  await stage.type('QuestionControl.custom_102', 'The warm reading room');
  await stage.press('Poll.next');
  await stage.type('PollSummary.note', 'Has time on Mondays.');
  await stage.shown('PollSummary.result').selectOption('Undecided');

  // The site stores the interview, but its response is lost.
  stage.site.next({entity: 'FernhopSurvey', action: 'sign', answer: 502, afterwards: true});
  await stage.press('PollSummary.submit');
  await stage.answer('OK');
  await stage.answer('No'); // Whether this may be reported is asked once.
  await stage.press('PollSummary.submit');
  await rows('Interviewed (Undecided)').filter({hasText: 'Anna Maria Lopez'}).waitFor();

  const answers = tables.where('SurveyAnswers', 'contact_id', anna.id)[0];
  expect(answers.note).toBe('Has time on Mondays.');
  expect(JSON.parse(String(answers.values))).toEqual({
    first_name: 'Anna Maria',
    last_name: 'Lopez',
    'email-Primary': 'anna@river.example',
    custom_101: '1',
    custom_102: 'The warm reading room',
  });
  expect(tables.find('Contact', anna.id)).toMatchObject({first_name, last_name, job_title, birth_date, gender_id});

  const next = String(asked[1].display_name);
  await tap(rows(next));
  await stage.shown('surveys.SurveyRespondent').getByRole('heading', {name: next}).waitFor();
});

it('reserves as many contacts as the survey allows', async () => {
  await openSurvey('How Riverbend gets about');
  const before = await rows().count();
  await stage.press('SurveyRespondents.addButton');
  await stage.press('surveys.AddRespondent.applyButton');
  await stage.shown('surveys.Reserving').waitFor();
  for (const place of [0, 1, 2, 3]) await tap(rows().nth(place));
  await stage.text('The total number of reserved contacts cannot exceed 12').waitFor();
  await stage.answer('OK');

  // Meanwhile a colleague reserves one of them for the same interviewer. The others can still be reserved.
  const {tables} = stage.site.site;
  const survey_id = tables.where('Survey', 'title', 'How Riverbend gets about')[0].id;
  const {contactId: interviewer_id} = stage.site.site.accountFor('staff')!;
  const [name] = (await rows().first().innerText()).split('\n');
  tables.add('SurveyRespondent', {survey_id, interviewer_id, contact_id: contactNamed(name).id});
  await stage.press('Reserving.reserve');
  await stage.text('The total number of reserved contacts cannot exceed 12').waitFor();
  await stage.answer('OK');
  // The site reserves them, but its response is lost.
  stage.site.next({entity: 'FernhopSurveyRespondent', action: 'reserve', answer: 'half-json', afterwards: true});
  await stage.press('Reserving.reserve');
  await stage.answer('OK');
  await stage.page.waitForFunction(() => !document.querySelector('[data-testid^="RespondentRow."][aria-checked=true]'));
  expect(await stage.shown('Reserving.reserve').isDisabled()).toBe(true);
  await stage.page.getByRole('button', {name: 'Back', exact: true}).filter({visible: true}).last().click();
  await stage.shown('surveys.SurveyRespondents').waitFor();
  await stage.phone.pressBack();
  await stage.text(`4 of ${before + 3} interviewed`).waitFor();
});

it('releases several respondents at once, after a refusal, and marks others for the vote', async () => {
  await openSurvey('How Riverbend gets about');
  const reserved = rows('Reserved');
  await reserved.first().click({delay: 700}); // A long press starts the selection.
  await stage.text('1 selected').waitFor();
  const open = stage.page.getByRole('checkbox', {checked: false}).filter({visible: true});
  await expect(open.count()).resolves.toBe(4);
  await open.first().click();

  stage.site.next({entity: 'FernhopSurveyRespondent', answer: 'error', message: 'Not before noon.'});
  await stage.press('SurveyRespondents.release');
  await stage.text('Not before noon.').waitFor();
  await stage.answer('OK');
  await stage.press('SurveyRespondents.release');
  await stage.text('Reserved respondents').waitFor();
  expect(await stage.shown('SurveyRespondents.cancel').count()).toBe(0);
  await expect(reserved.count()).resolves.toBe(3);

  const [name] = (await reserved.last().innerText()).split('\n');
  await reserved.first().click({delay: 700});
  await stage.press('SurveyRespondents.selectAll');
  await stage.press('SurveyRespondents.gotv');
  await stage.text('Reserved respondents').waitFor();
  await expect(rows('GO TV').count()).resolves.toBe(4);
  // They haven't been interviewed, so the site has no answers of theirs.
  await tap(rows(name));
  await stage.shown('surveys.SurveyRespondent').getByRole('heading', {name}).waitFor();
  const written = stage.site.requests.filter(({method}) => method === 'POST').map(({query}) => query);
  const changes = written.filter(({entity}) => entity === 'FernhopSurveyRespondent');
  expect(changes.map(({action, json}) => [action, JSON.parse(json).contact_ids.split(',').length])).toEqual([
    ['release', 2],
    ['release', 2],
    ['gotv', 3],
  ]);
});

it('the keyboard covers neither the last field of a filter nor the button below', async () => {
  await stage.switchOn({height: 640});
  await giveKeyboard(stage.page);
  await openSurvey('Warm homes');
  await stage.press('SurveyRespondents.filterButton');
  const city = stage.shown('surveys.RespondentsFilter.city');
  await city.focus();
  await raiseKeyboard(stage.page, 290);
  const apply = stage.shown('surveys.RespondentsFilter.applyButton');
  await until(async () => {
    const [field, button] = [(await city.boundingBox())!, (await apply.boundingBox())!];
    return field.y + field.height < button.y && button.y + button.height <= 640 - 290;
  });
});
