import {cleanup, render} from '@testing-library/react';

import {AlertUtils} from '#/core/utils/AlertUtils';

import {engine} from './engine';
import {topPage, withModal, withPushed, withRoot} from './layout';
import {NavigationService} from './NavigationService';
import {PageRoot} from './pageContext';
import {useSendingPage, useUnsavedInput} from './unsavedInput';

const tab = {label: '', screen: '', icon: 0, selectedIcon: 0, crmComponent: ''};
const Form = () => {
  useUnsavedInput();
  return null;
};

/** Opens two tabs, a page in the first one and, if given, a modal. */
const openPages = (formIn: string, modal?: string) => {
  const root = {id: 'tabs', stacks: [['calendar'], ['contacts']], selected: 0, tabs: [tab, tab]};
  void engine.change((layout) => withPushed(withRoot(layout, root), 'calendar', 'activity'));
  if (modal) void engine.change((layout) => withModal(layout, {id: modal, stacks: [[modal]], selected: 0}));
  render(
    <PageRoot id={formIn}>
      <Form />
    </PageRoot>,
  );
};

afterEach(cleanup);

test.each([
  ['before it closes a page with a form', 'activity', undefined, 1],
  ['before it closes a modal with a form', 'edit', 'edit', 1],
  ['nothing if the form is in another tab', 'contacts', undefined, 0],
  ['nothing if the form is on that first page', 'calendar', undefined, 0],
])('returning to the first page of a tab asks %s', async (_, formIn, modal, questions) => {
  const ask = jest.spyOn(AlertUtils, 'alertQuestionAsync').mockReset().mockResolvedValueOnce(false);
  openPages(formIn, modal);
  // As a second press on the shown tab does.
  expect(await NavigationService.popAllToCurrentTabScreen('calendar')).toBe(questions === 0);
  expect(ask).toHaveBeenCalledTimes(questions);
  expect(topPage(engine.getLayout())).toBe(questions ? (modal ?? 'activity') : 'calendar');

  ask.mockResolvedValue(true);
  await NavigationService.popAllToCurrentTabScreen('calendar');
  expect(topPage(engine.getLayout())).toBe('calendar');
});

describe('while a form on a tab is being saved', () => {
  const Saving = ({isSaving}: {isSaving: boolean}) => {
    useSendingPage(isSaving);
    return null;
  };
  const page = (isSaving: boolean) => (
    <PageRoot id="activity">
      <Saving isSaving={isSaving} />
    </PageRoot>
  );

  test('a tapped message asks before it closes a form that was opened meanwhile', async () => {
    const ask = jest.spyOn(AlertUtils, 'alertQuestionAsync').mockReset().mockResolvedValueOnce(false);
    openPages('elsewhere');
    const {rerender} = render(page(true));
    const led = NavigationService.popAllToCurrentTabScreen('calendar');
    void engine.change((layout) => withModal(layout, {id: 'edit', stacks: [['edit']], selected: 0}));
    render(
      <PageRoot id="edit">
        <Form />
      </PageRoot>,
    );
    rerender(page(false));
    expect(await led).toBe(false);
    expect(ask).toHaveBeenCalledTimes(1);
    expect(topPage(engine.getLayout())).toBe('edit');
  });

  test('pressing the selected tab does nothing, like Back', async () => {
    openPages('elsewhere');
    const {rerender} = render(page(true));
    NavigationService.pressTab(0);
    rerender(page(false));
    await new Promise((resolve) => setTimeout(resolve));
    expect(topPage(engine.getLayout())).toBe('activity');
  });
});
