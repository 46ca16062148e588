/*
 * Registers a new user on sites with different rules: one that verifies the e-mail address, one
 * where an administrator approves accounts, and one that needs neither. Each test first opens the
 * form on its own site, fills it in and submits it, then waits for the message that belongs to
 * that rule. The last test loses the site's response and submits the same form again.
 */
import {connect} from './connect';
import {usePhone} from './usePhone';

const stage = usePhone();

const field = (name: string) => stage.page.getByTestId(`auth.CreateAccount.fieldLabels.${name}`);
/**
 * Enter in the e-mail field submits the form, so no button is needed.
 */
const register = () => field('email').press('Enter');

/**
 * The keys double as the last part of the fields' test ids, so renaming one here breaks `fill`.
 */
const newcomer = {
  username: 'ann.newcomer',
  password: 'Correct7horse',
  passwordConf: 'Correct7horse',
  firstName: 'Ann',
  lastName: 'Newcomer',
  email: 'ann.newcomer@example.org',
};
/**
 * Fields that aren't given keep their content, which lets a test correct a single value.
 */
const fill = async (values: Partial<typeof newcomer>) => {
  for (const [name, value] of Object.entries(values)) await field(name).fill(value);
};

/**
 * The site has to run before the phone is switched on and connected to it. The key selects which
 * registration rules apply.
 */
const openForm = async (key: string) => {
  await stage.startSite({site: key, contacts: 5});
  await stage.switchOn();
  const {page} = stage;
  await connect(stage.phone, stage.site);
  const news = page.getByRole('tab', {name: 'News'});
  const create = page.getByTestId('auth.createAccountButton');
  // Waits for whichever appears first; `first` is needed because both could match at once.
  await news.or(create).first().waitFor();
  // A site with a public area shows that first.
  if (await news.isVisible()) {
    await news.click();
    await page.locator('[data-testid$="nav-login-button"]:visible').click();
  }
  await create.click();
  await field('username').waitFor();
};

test("the form checks the site's rules before it sends anything, and shows refusals", async () => {
  await openForm('private');
  const {page} = stage;
  const sent = () => stage.site.requests.filter(({form}) => form.entityName === 'FernhopCmsRegistration').length;

  // Breaks two rules together: "Short1" has 6 characters where 8 are required, and the last name
  // is empty. The two passwords agree, so no third error is mixed in.
  await fill({...newcomer, lastName: '', password: 'Short1', passwordConf: 'Short1'});
  await register();
  await page.getByTestId('auth.registration.error.2').getByText('Password minimal length is 8').waitFor();
  await page.getByTestId('auth.registration.error.5').getByText('This field is required').waitFor();
  expect(sent()).toBe(0);

  // Passes the form's own checks, so the request is sent and the site refuses the name.
  await fill({...newcomer, username: 'staff'});
  await register();
  const refusal = page.getByTestId('auth.error.registrationMessage');
  await refusal.getByText('This username is already taken').waitFor();

  await fill({username: newcomer.username});
  // Editing a field has to remove the old refusal before the next attempt.
  expect(await refusal.count()).toBe(0);
  await register();
  await page.getByText('Please check your email to verify your account.').waitFor();
  await page.getByText('Go back').click();
  await page.getByTestId('auth.domainValue').getByText(stage.site.url).waitFor();
});

test('if an administrator has to approve the account, the user is told to wait', async () => {
  await openForm('approval');
  await fill(newcomer);
  await register();
  await stage.page.getByText('Administrator request').waitFor();
});

test('if nobody has to approve it, one press opens the app', async () => {
  await openForm('main');
  await fill(newcomer);
  await stage.page.getByTestId('auth.CreateAccount.buttonRegistration').click();
  await stage.page.getByTestId('auth.CreateAccount.buttonSuccess').click();
  await stage.page.getByText('Set a PIN Code?').waitFor();
});

test('an account whose creation got no response is found at the next try', async () => {
  await openForm('main');
  await fill(newcomer);
  // The account is created, but the response is empty. The second attempt therefore meets a
  // username that already exists and must end in success, not in "already taken".
  stage.site.next({entity: 'FernhopCmsRegistration', answer: 'empty', afterwards: true});
  await register();
  await stage.page.getByTestId('auth.error.registrationMessage').getByText('Unknown error').waitFor();
  // The form has to keep its input after the failure, or the second attempt couldn't send the same
  // data.
  expect(await field('password').inputValue()).toBe(newcomer.password);
  await register();
  await stage.page.getByText('Successfully registered').waitFor();
  await stage.press('auth.CreateAccount.buttonSuccess');
  await stage.page.getByText('Set a PIN Code?').waitFor();
});
