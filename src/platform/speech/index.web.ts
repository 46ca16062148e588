import type {Speech} from './types';

/** Time enough to be heard. Later somebody who reads on to the end of the page would come upon it. */
const KEPT_FOR = 3000;

/** A browser says what is added to such a place, if that was there before. It is closed: no search finds its lines. */
const createPlace = () => {
  const host = document.createElement('div');
  // A hidden one wouldn't be read.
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
