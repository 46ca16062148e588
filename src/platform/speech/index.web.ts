import type {Speech} from './types';

/** Long enough to be read aloud, but too short to be found when reading on to the end of the page. */
const KEPT_FOR = 3000;

/**
 * Creates a live region at the start, since screen readers only announce what is added to an existing one. It is in a
 * closed shadow root, so that its texts can't be found by searching the page.
 */
const createPlace = () => {
  const host = document.createElement('div');
  // Clipped, since a hidden element wouldn't be read aloud.
  host.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  const place = document.createElement('div');
  place.setAttribute('aria-live', 'polite');
  host.attachShadow({mode: 'closed'}).append(place);
  document.body.append(host);
  return place;
};
const place = globalThis.document && createPlace();

export const speech: Speech = {
  say: (text) => {
    const line = document.createElement('p');
    line.textContent = text;
    place.append(line);
    setTimeout(() => line.remove(), KEPT_FOR);
  },
};
