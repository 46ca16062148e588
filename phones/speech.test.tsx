import {render} from '@testing-library/react-native';
import {AccessibilityInfo, Platform} from 'react-native';

import {useChangeAnnouncement} from '../src/ui-kit/accessibility/useAnnouncement';
import {EmptyScreenState} from '../src/ui-kit/status/EmptyScreenState';
import {TopTabs} from '../src/ui-kit/tabs/TopTabs';

const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
const wordsSince = () => said.mock.calls.splice(0).map(([text]) => text);

test(`on ${Platform.OS}, a new text is announced once, and that of another tab only when it is visible`, async () => {
  const pages = [<EmptyScreenState key="all" />, <EmptyScreenState key="own" title="You have no events" />];
  const draw = (selected: number) => (
    <TopTabs titles={['All events', 'My events']} pages={pages} selected={selected} onSelect={() => {}} />
  );
  const {rerender} = await render(draw(0));
  expect(wordsSince()).toEqual(['Failed to retrieve data']);
  await rerender(draw(1));
  expect(wordsSince()).toEqual(['You have no events']);
  await rerender(draw(0));
  expect(wordsSince()).toEqual([]);
});

test(`on ${Platform.OS}, a sum is announced when it changes`, async () => {
  const Sum = ({sum}: {sum: string}) => {
    useChangeAnnouncement(sum);
    return null;
  };
  const {rerender} = await render(<Sum sum="£ 0" />);
  expect(wordsSince()).toEqual([]);
  await rerender(<Sum sum="£ 20" />);
  expect(wordsSince()).toEqual(['£ 20']);
});
