import type {DemoSite} from '../demo-site/server';
import {PASSWORD} from '../demo-site/site/accounts';
import {connect} from './connect';
import type {Phone} from './phone';

/** Fills in the login form and submits it. */
export const submitLogin = async ({page}: Phone, login: string, password = PASSWORD) => {
  await page.getByTestId('auth.fieldLabels.login').fill(login);
  await page.getByTestId('auth.fieldLabels.password').fill(password);
  await page.getByTestId('auth.fieldLabels.password').press('Enter');
};

/** Opens the app and logs in without setting a PIN. The site must not have a public area. */
export const logIn = async (phone: Phone, site: Pick<DemoSite, 'url'>, login = 'staff') => {
  await connect(phone, site);
  await submitLogin(phone, login);
  await phone.page.getByRole('button', {name: 'No', exact: true}).click();
  await phone.page.getByTestId('TabBar').waitFor();
};
