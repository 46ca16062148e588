import {DeepLinks} from './DeepLinks';

const activity = {link: 'Activity', payload: 5};
const takes = () => jest.fn();
const leaves = () => jest.fn(() => false);
const listen = (handler: jest.Mock) => {
  DeepLinks.addListener('deep-link', handler);
  return handler;
};

let mounted: jest.Mock[] = [];
beforeEach(() => DeepLinks.init());
afterEach(() => {
  mounted.forEach((handler) => DeepLinks.removeListener('deep-link', handler));
  mounted = [];
  jest.useRealTimers();
});

it('passes a link to every screen that listens, but not to later ones', () => {
  mounted = [listen(takes()), listen(takes())];
  DeepLinks.handleDeepLink(activity);
  mounted.push(listen(takes()));
  expect(mounted.map((handler) => handler.mock.calls.length)).toEqual([1, 1, 0]);
  expect(mounted[0]).toHaveBeenCalledWith(activity);
});

it('keeps the link that started the app until a screen takes it', () => {
  DeepLinks.handleDeepLink(activity);
  mounted = [listen(leaves()), listen(takes()), listen(takes())];
  expect(mounted.map((handler) => handler.mock.calls.length)).toEqual([1, 1, 0]);
});

it('forgets such a link after a minute', () => {
  jest.useFakeTimers({now: 0});
  DeepLinks.handleDeepLink(activity);
  jest.setSystemTime(61_000);
  mounted = [listen(takes())];
  expect(mounted[0]).not.toHaveBeenCalled();
});
