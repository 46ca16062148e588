import {giveKeyboard, raiseKeyboard} from './onScreenKeyboard';
import {until} from './until';
import {usePhone} from './usePhone';
import {visit} from './visit';

const LIBRARY = 'Keep the library open on Saturdays';

const useSite = (site: string) => {
  const stage = usePhone({phone: {width: 360}, site: {site}});
  return {
    ...stage,
    stage,
    /** Presses a row of a list or an option of a question, which have no test ids. */
    choose: (words: string) => stage.text(words).click(),
    openTab: (name: string) => stage.page.getByRole('tab', {name, exact: true}).click(),
    /** The newest signature stored on the site. */
    signature: () => {
      const signed = stage.site.site.tables.all('SurveyAnswers').at(-1)!;
      return {contactId: signed.contact_id, ...JSON.parse(String(signed.values))};
    },
  };
};

describe('a visitor', () => {
  const {stage, press, shown, text, type, choose, openTab, signature} = useSite('main');

  it('signs a petition once, and the phone remembers it', async () => {
    await visit(await stage.switchOn(), stage.site);
    await openTab('Petitions');
    await choose(LIBRARY);
    await press('CheckProfile.start');
    await stage.page.getByLabel('First Name: This field is required').waitFor();
    await type('CheckProfile.first_name', ' Ada ');
    await type('CheckProfile.last_name', 'Reed');
    await type('CheckProfile.email', 'ada@river.example');
    // Pressing the tab again would lead back to its list, so the app asks first.
    await openTab('Petitions');
    await stage.answer('Cancel');
    await press('CheckProfile.start');

    await text('Respondent: Ada Reed').waitFor();
    await press('Poll.next');
    await text('Please fill in the required fields').waitFor();
    await choose('Yes');
    await press('Poll.next');
    await type('QuestionControl.custom_102', 'The story hour');
    await press('Poll.summary');
    await press('PollSummary.submit');
    await shown('ThankYou').waitFor();
    expect(signature()).toMatchObject({first_name: 'Ada', custom_101: '1', custom_102: 'The story hour'});

    // The app is closed before it has gone to the background.
    await stage.phone.open();
    await openTab('Petitions');
    await text('A bus in the evening').waitFor();
    expect(await shown('PetitionList.new').getByText(LIBRARY).count()).toBe(0);
    await openTab('Completed');
    await choose(LIBRARY);
    await text('Respondent: Ada Reed').waitFor();
    await text('The story hour').waitFor();
  });
});

describe('on a small screen', () => {
  const {stage, press, shown, type, choose, openTab} = useSite('main');

  it('the keyboard covers neither the end of a long question nor the answer and the button below', async () => {
    const {tables} = stage.site.site;
    const [petition] = tables.where('Survey', 'title', LIBRARY);
    const [, question] = JSON.parse(String(petition.questions));
    const questions = [{...question, title: 'What would you and your family miss most? '.repeat(4)}];
    tables.change('Survey', petition, {questions: JSON.stringify(questions)});

    const phone = await stage.switchOn({height: 640});
    await giveKeyboard(stage.page);
    await visit(phone, stage.site);
    await openTab('Petitions');
    await choose(LIBRARY);
    for (const field of ['first_name', 'last_name', 'email']) await type(`CheckProfile.${field}`, 'ada@river.example');
    await press('CheckProfile.start');
    const answer = shown('QuestionControl.custom_102');
    await answer.focus();
    await raiseKeyboard(stage.page, 320);
    await until(async () => {
      const [field, button] = [(await answer.boundingBox())!, (await shown('Poll.next').boundingBox())!];
      return field.y > 120 && field.y + field.height < button.y && button.y + button.height <= 320;
    });
  });
});

describe('a user', () => {
  const {stage, press, shown, text, choose, openTab, signature} = useSite('private');

  it('signs with their own data, after a refusal, and can read the answers later', async () => {
    await stage.logIn('member');
    await openTab('More');
    await press('MoreScreen.Petitions');
    await choose(LIBRARY);
    await press('CheckProfile.start');
    await choose('No');
    await press('Poll.summary');
    const {email} = stage.site.site.accountFor('member')!;
    stage.site.next({entity: 'FernhopSurvey', answer: 'error', message: 'Signing starts at noon.', code: 'early'});
    // Fetching the questions again fails as well, but the answers are kept.
    stage.site.next({entity: 'FernhopSurvey', action: 'get_structure', answer: 500});
    await press('PollSummary.submit');
    await text('Signing starts at noon.').waitFor();
    await stage.answer('OK');
    await stage.answer('No');
    await press('PollSummary.submit');
    await shown('ThankYou').waitFor();
    expect(signature()).toMatchObject({first_name: 'Kwame', 'email-Primary': email, custom_101: '0'});

    await choose('Back to petitions');
    await openTab('Completed');
    await choose(LIBRARY);
    await text('Respondent: Kwame Hughes').waitFor();
    expect(await shown('PollSummary.submit').count()).toBe(0);
  });
});
