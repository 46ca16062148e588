import type {DemoSite} from '../demo-site/server';
import {connect} from './connect';
import type {Phone} from './phone';

/** From a freshly opened app to the tabs that a site shows without a login. */
export const visit = async (phone: Phone, site: Pick<DemoSite, 'url'>) => {
  await connect(phone, site);
  await phone.page.getByTestId('TabBar').waitFor();
};
