import type {Page} from 'playwright-core';

/**
 * Lets a test simulate the on-screen keyboard, which browsers report by a smaller visual viewport. Call it before the
 * app is opened.
 */
export const giveKeyboard = (page: Page) =>
  page.addInitScript(() => {
    const visible = Object.assign(new EventTarget(), {scale: 1, height: innerHeight});
    Object.defineProperty(window, 'visualViewport', {value: visible});
  });

/** Opens the keyboard with this height, or closes it with 0. */
export const raiseKeyboard = (page: Page, height: number) =>
  page.evaluate(
    (covered) =>
      Object.assign(window.visualViewport!, {height: innerHeight - covered}).dispatchEvent(new Event('resize')),
    height,
  );
