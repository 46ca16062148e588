import type {DemoSite} from '../demo-site/server';
import {PASSWORD} from '../demo-site/site/accounts';
import {connect} from './connect';
import type {Phone} from './phone';

/** Fills in the login form that stands there and sends it. */
export const submitLogin = async ({page}: Phone, login: string, password = PASSWORD) => {
  await page.getByTestId('auth.fieldLabels.login').fill(login);
  await page.getByTestId('auth.fieldLabels.password').fill(password);
  await page.getByTestId('auth.fieldLabels.password').press('Enter');
};

/** From a freshly opened app to the main tabs of a site without a public area, without a PIN. */
export const logIn = async (phone: Phone, site: Pick<DemoSite, 'url'>, login = 'staff') => {
  await connect(phone, site);
  await submitLogin(phone, login);
  await phone.page.getByRole('button', {name: 'No', exact: true}).click();
  await phone.page.getByTestId('TabBar').waitFor();
};
