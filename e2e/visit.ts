import type {DemoSite} from '../demo-site/server';
import {connect} from './connect';
import type {Phone} from './phone';

/** Opens the app and connects it to a site as a visitor, which leads to the public tabs. */
export const visit = async (phone: Phone, site: Pick<DemoSite, 'url'>) => {
  await connect(phone, site);
  await phone.page.getByTestId('TabBar').waitFor();
};
