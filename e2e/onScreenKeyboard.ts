import type {Page} from 'playwright-core';

/** A browser tells of its on-screen keyboard by a smaller visible part of the page. Before the app is opened. */
export const giveKeyboard = (page: Page) =>
  page.addInitScript(() => {
    const visible = Object.assign(new EventTarget(), {scale: 1, height: innerHeight});
    Object.defineProperty(window, 'visualViewport', {value: visible});
  });

/** The keyboard comes up, so many points high, or goes with 0. */
export const raiseKeyboard = (page: Page, height: number) =>
  page.evaluate(
    (covered) =>
      Object.assign(window.visualViewport!, {height: innerHeight - covered}).dispatchEvent(new Event('resize')),
    height,
  );
