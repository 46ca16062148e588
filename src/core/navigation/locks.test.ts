import {engine} from './engine';
import {NavigationService} from './NavigationService';

const ask = () => NavigationService.showModal('pinCode.PinCode', {passProps: {status: 'enter'}});
const locks = () => engine.getLayout().locks;

test('a lock opens at once, even right after the previous one, and only once', async () => {
  NavigationService.registerScreen({load: jest.fn(), isLock: true}, 'pinCode', 'pinCode');
  await ask();
  await ask();
  expect(locks()).toHaveLength(1);
  await NavigationService.dismissModal(locks()[0]);
  await ask();
  expect(locks()).toHaveLength(1);
});
