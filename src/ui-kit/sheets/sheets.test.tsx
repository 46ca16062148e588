import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {Animated} from 'react-native';

import {engine} from '#/core/navigation/engine';
import {StandalonePage} from '#/testing/StandalonePage';
import {SelectItemModal} from '#/ui-kit/inputs/SelectItemModal';
import {SortingRow} from '#/ui-kit/lists/SortingRow';

import {ActionSheetModal} from './ActionSheetModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const press = (name: string | RegExp, role = 'button') => {
  wait(600);
  fireEvent.click(screen.getByRole(role, {name}));
  wait(600);
};

/** Returns a function that presses Back and reports whether the page has handled it. */
const watchBack = () => {
  const handlers = new Set<() => boolean>();
  jest.spyOn(engine, 'on').mockImplementation((_page, _event, handler) => {
    handlers.add(handler as () => boolean);
    return () => handlers.delete(handler as () => boolean);
  });
  return () => {
    let isTaken = false;
    act(() => {
      isTaken = [...handlers].some((handle) => handle());
    });
    return isTaken;
  };
};

const orders = [
  {id: 1, value: 'name asc', label: 'Name A–Z'},
  {id: 2, value: 'name desc', label: 'Name Z–A'},
];

const List = ({first, onApply}: {first: string; onApply: (order: string) => void}) => {
  const [order, setOrder] = useState(first);
  const apply = (chosen: string) => {
    onApply(chosen);
    setOrder(chosen);
  };
  return (
    <StandalonePage>
      <SortingRow items={orders} selectedValue={order} modalTitle="Sort by" onApply={apply} />
    </StandalonePage>
  );
};

const checked = () =>
  screen
    .getAllByRole('radio')
    .filter((row) => row.getAttribute('aria-checked') === 'true')
    .map((row) => row.textContent);

it('reports a choice only when it is applied', () => {
  const onApply = jest.fn();
  render(<List first="name asc" onApply={onApply} />);
  press(/Sorting/);
  expect(checked()).toEqual(['Name A–Z']);
  press('Name Z–A', 'radio');
  expect(checked()).toEqual(['Name Z–A']);
  fireEvent.click(screen.getByText('Cancel'));
  wait(600);
  expect(screen.queryByText('Sort by')).toBeNull();

  press(/Sorting/);
  expect(checked()).toEqual(['Name A–Z']);
  expect(onApply).not.toHaveBeenCalled();
  press('Name Z–A', 'radio');
  press('Change');
  expect(onApply.mock.calls).toEqual([['name desc']]);
  screen.getByRole('button', {name: 'Sorting: Name Z–A'});
});

it('has no button to apply while the order is unknown', () => {
  render(<List first="unheard of" onApply={jest.fn()} />);
  press('Sorting:');
  expect(checked()).toEqual([]);
  expect(screen.queryByRole('button', {name: 'Change'})).toBeNull();
});

it('ticks the current choice even if the site sends it as a number', () => {
  const sheet = {isVisible: true, onClose: jest.fn(), onApplyPress: jest.fn(), applyButtonTitle: 'Change'};
  render(
    <StandalonePage>
      <SelectItemModal {...sheet} items={[{value: 1, label: 'Open'}]} selectedValue="1" />
    </StandalonePage>,
  );
  wait(600);
  expect(checked()).toEqual(['Open']);
  screen.getByRole('button', {name: 'Change'});
});

it('keeps the focus while it is open, and returns it afterwards', () => {
  render(<List first="name asc" onApply={jest.fn()} />);
  const opener = screen.getByRole('button', {name: /Sorting/});
  act(() => opener.focus());
  press(/Sorting/);
  expect(screen.getByRole('dialog', {name: 'Sort by'}).contains(document.activeElement)).toBe(true);
  expect(screen.queryByRole('button', {name: /Sorting/})).toBeNull();
  fireEvent.click(screen.getByText('Cancel'));
  wait(600);
  expect(screen.getByRole('button', {name: /Sorting/})).toBe(document.activeElement);
});

it('closes on Back, and then no longer handles it', () => {
  const back = watchBack();
  render(<List first="name asc" onApply={jest.fn()} />);
  expect(back()).toBe(false);
  press(/Sorting/);
  expect(back()).toBe(true);
  wait(600);
  expect(screen.queryByText('Sort by')).toBeNull();
  expect(back()).toBe(false);
});

it('keeps its content while it slides away', () => {
  // In tests, animations end at once. This one never ends.
  jest.spyOn(Animated, 'timing').mockReturnValue({start: jest.fn(), stop: jest.fn(), reset: jest.fn()});
  const sheet = (name?: string) => (
    <StandalonePage>
      <ActionSheetModal title={name} items={[]} isVisible={name !== undefined} onClose={jest.fn()} />
    </StandalonePage>
  );
  const {rerender} = render(sheet('Ada'));
  rerender(sheet());
  screen.getByText('Ada');
});

it.each([
  ['Take photo', 'camera'],
  // The backdrop.
  ['Cancel', 'none'],
])('reports "%s" once the sheet has closed', (name, selection) => {
  const events: string[] = [];
  const Photo = () => {
    const [isVisible, setIsVisible] = useState(true);
    const close = () => {
      events.push('close');
      setIsVisible(false);
    };
    return (
      <StandalonePage>
        <ActionSheetModal
          items={[{key: 'camera', title: 'Take photo'}]}
          isVisible={isVisible}
          onClose={close}
          onHide={(key) => events.push(key)}
        />
      </StandalonePage>
    );
  };
  render(<Photo />);
  wait(300);
  fireEvent.click(screen.getByRole('button', {name}));
  expect(events).toEqual(['close']);
  while (screen.queryByText('Take photo')) wait(10);
  wait(80);
  expect(events).toEqual(['close']);
  wait(20);
  expect(events).toEqual(['close', selection]);
});
