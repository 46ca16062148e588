import {execFileSync} from 'node:child_process';
import {join} from 'node:path';
import type {Locator} from 'playwright-core';

import {drag} from './drag';
import {switchOnPhone, type Phone} from './phone';
import {serveFolder} from './staticServer';

const root = join(__dirname, '..');
const languages = ['en', 'de', 'uk'];

let server: Awaited<ReturnType<typeof serveFolder>>;
let phone: Phone;

beforeAll(async () => {
  execFileSync('node', ['scripts/kit.mjs', '--build'], {cwd: root, stdio: 'pipe'});
  server = await serveFolder(join(root, 'dist/kit'));
}, 300_000);
afterAll(() => server.close());
afterEach(() => phone.switchOff());

const openKit = async (width: number, os = 'android') => {
  phone = await switchOnPhone({width});
  await phone.page.goto(`${server.url}/?os=${os}`);
  await phone.page.getByTestId('kit.example').first().waitFor();
};

const choose = async (name: string) => {
  await phone.page.getByTestId('kit.menu').getByRole('radio', {name, exact: true}).click();
  await phone.page.getByTestId('kit.example').first().waitFor();
};

const boxOf = async (element: Locator) => {
  await element.scrollIntoViewIfNeeded();
  return (await element.boundingBox())!;
};

/** Finds elements that have no name for screen readers, are too low to press safely, or are too wide. */
const findFaults = () =>
  phone.page.evaluate(() => {
    const name = (element: Element) =>
      element.closest('[data-testid="kit.example"]')?.firstElementChild?.textContent ?? '';
    const heightOf = (element: Element) => {
      const boxes = [element, ...Array.from(element.children)].map((each) => each.getBoundingClientRect());
      return Math.max(...boxes.map(({bottom}) => bottom)) - Math.min(...boxes.map(({top}) => top));
    };
    const faults: string[] = [];
    const pressable =
      '[data-testid="kit.example"] :is([role=button], [role=link], [role=checkbox], [role=radio], [role=tab])';
    document.querySelectorAll(pressable).forEach((element) => {
      if (!(element.getAttribute('aria-label') || element.textContent)) faults.push(`${name(element)}: no name`);
      if (heightOf(element) < 44) faults.push(`${name(element)}: ${heightOf(element)} high`);
    });
    // Areas that enlarge a button's touch target take no space in the layout, so they are hidden first.
    document.querySelectorAll<HTMLElement>('[data-reach]').forEach((reach) => (reach.style.display = 'none'));
    document.querySelectorAll('[data-testid="kit.example"]').forEach((example) => {
      if (example.scrollWidth > example.clientWidth + 1) faults.push(`${name(example)}: too wide`);
    });
    return faults;
  });

it.each([
  [320, 'android'],
  [360, 'ios'],
  [430, 'ios'],
])(
  'shows every component without an error at %d points on %s',
  async (width, os) => {
    await openKit(width, os);
    const groups = await phone.page.getByTestId('kit.menu').getByRole('radio').allTextContents();
    const faults = new Set<string>();
    for (const language of languages) {
      await choose(language);
      for (const group of groups.filter((title) => !languages.includes(title))) {
        await choose(group);
        (await findFaults()).forEach((fault) => faults.add(`${group}: ${fault}`));
      }
    }
    expect(phone.errors).toEqual([]);
    expect([...faults]).toEqual([]);
  },
  120_000,
);

it('raises a label above the text, and lowers it into an empty field', async () => {
  await openKit(360);
  await choose('Inputs');
  const field = phone.page.getByTestId('kit.input');
  const label = phone.page.getByText('Vorname', {exact: true});
  const expectSize = async (size: string) => {
    const element = await label.elementHandle();
    await phone.page.waitForFunction((given) => getComputedStyle(given.element!).fontSize === given.size, {
      element,
      size,
    });
  };
  await expectSize('16px');
  expect(await label.evaluate((element) => getComputedStyle(element).transitionProperty)).toBe('font-size, bottom');
  await label.click({force: true}); // the press goes through it to the field
  await expectSize('12px');
  await field.blur();
  await expectSize('16px');
  await field.fill('Ada');
  await field.blur();
  await expectSize('12px');
});

it('keeps busy indicators and progress bars moving', async () => {
  await openKit(360);
  await choose('Waiting');
  const transforms = await phone.page
    .getByRole('progressbar')
    .evaluateAll((bars) => bars.map((bar) => getComputedStyle(bar.firstElementChild!).transform));
  expect(transforms.length).toBeGreaterThan(0);
  expect(transforms).not.toContain('none');
});

it('always fades out a busy cover, however short it was shown, and then lets presses through', async () => {
  await openKit(360);
  await choose('Waiting');
  await phone.page.getByRole('button', {name: 'Save (0)'}).click();
  await phone.page.getByRole('button', {name: 'Save (1)'}).click();
  await phone.page.getByRole('button', {name: 'Save (2)'}).waitFor();
});

it('keeps the height of a frame when the keyboard opens', async () => {
  await openKit(360);
  const frame = phone.page.getByTestId('kit.container');
  await frame.getByRole('button').click();
  await phone.page.waitForTimeout(300);
  expect((await frame.boundingBox())?.height).toBe(120);
});

it('moves the dragged end of a range no further than the other end, and never scrolls the page', async () => {
  await openKit(360);
  await choose('Selects');
  const slider = await boxOf(phone.page.getByTestId('kitSlider'));
  const range = phone.page.getByTestId('kitRange');
  const y = slider.y + slider.height / 2;
  /** Position of a thumb's centre for an amount, at most 2500. The rail ends half a thumb before the edges. */
  const placeOf = (amount: number) => ({x: slider.x + 12 + (amount / 2500) * (slider.width - 24), y});

  expect(await range.textContent()).toBe('100 – 1250');
  await drag(phone.page, placeOf(1250), placeOf(2000));
  expect(await range.textContent()).toMatch(/^100 – (199|200)\d$/);
  // Fingers don't move exactly horizontally.
  await drag(phone.page, placeOf(100), {...placeOf(2400), y: y - 60});
  expect(await range.textContent()).toMatch(/^(\d+) – \1$/);
  expect(await boxOf(phone.page.getByTestId('kitSlider'))).toEqual(slider);
});

it('changes the tab by a swipe, and then by a press', async () => {
  await openKit(360);
  await choose('Tabs');
  const {page} = phone;
  const untilChosen = (name: string) => page.locator(`[role=tab][aria-selected=true][aria-label="${name}"]`).waitFor();
  const firstPage = page.getByText('The new ones').first();
  const {x, y} = await boxOf(firstPage);
  const [left, right] = [40, 320].map((place) => ({x: place, y: y + 60}));

  await untilChosen('New');
  await drag(page, right, left);
  await untilChosen('Completed');
  expect((await firstPage.boundingBox())?.x).toBeLessThan(0);
  await drag(page, left, right);
  await untilChosen('New');
  expect((await firstPage.boundingBox())?.x).toBeCloseTo(x, -1);
  await page.getByRole('tab', {name: 'Completed', exact: true}).click();
  await untilChosen('Completed');
});

it('closes a sheet that is dragged down far enough by its top', async () => {
  await openKit(360);
  await choose('Selects');
  const {page} = phone;
  const title = page.getByText('Change interviewer');
  const pull = async (way: number, below = 0) => {
    const {x, y, height} = await boxOf(title);
    const from = {x: x + 20, y: y + height / 2 + below};
    await drag(page, from, {x: from.x, y: from.y + way});
    await phone.wait(500); // It slides away or back.
  };
  await pull(40);
  await pull(150, 60); // Below the title, a drag scrolls the list instead.
  expect(await title.isVisible()).toBe(true);
  await pull(150);
  expect(await title.isVisible()).toBe(false);
});
