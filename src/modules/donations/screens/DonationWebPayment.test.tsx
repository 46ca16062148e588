import {act, screen} from '@testing-library/react';

import {openTestPage} from '#/testing/openTestPage';

import DonationWebPayment from './DonationWebPayment';

jest.useFakeTimers();

it('continues a payment that passes through an empty page', () => {
  const item = {id: '2', title: 'Food bank', page_URL: 'https://riverbend.example/pay?id=2'};
  openTestPage({}, (id) => <DonationWebPayment componentId={id} item={item} fetchData={() => {}} />);
  const source = screen.getByTitle<HTMLIFrameElement>('Food bank').contentWindow;
  const report = (url: string, html: string) =>
    act(() => void window.dispatchEvent(new MessageEvent('message', {source, data: {fernhopPage: {url, html}}})));
  report(item.page_URL, '<form></form>');
  report('https://bank.example/redirect', '');
  report(`${item.page_URL}&_qf_ThankYou_display=true`, '<p>Thanks</p>');
  screen.getByText('Thank you!');
});
