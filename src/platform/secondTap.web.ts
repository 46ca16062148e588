/** The second tap of a double tap comes within this many milliseconds, and this many pixels from the first. */
const SOON = 500;
const NEAR = 24;

const PRESSABLE = 'a, button, [tabindex="0"]';

let last: {time: number; x: number; y: number; pressed: Element | null} | undefined;

/**
 * Ignores the second tap of an accidental double tap if it hits something other than the first: a page that has just
 * opened or been uncovered, or a row that has moved. Counts from the times of the taps, as a slow phone may handle the
 * second one late.
 */
const ignoreSecondTap = (event: PointerEvent) => {
  const {timeStamp: time, clientX: x, clientY: y, pointerType, detail} = event;
  const pressed = (event.target as Element).closest(PRESSABLE);
  // Presses by keyboard or screen reader have no detail.
  if (!pressed || pointerType === 'mouse' || detail === 0) return;
  const isNear = last && time - last.time < SOON && Math.hypot(x - last.x, y - last.y) < NEAR;
  if (isNear && pressed !== last?.pressed) {
    event.stopPropagation();
    event.preventDefault();
    return;
  }
  last = {time, x, y, pressed};
};
globalThis.document?.addEventListener('click', ignoreSecondTap, true);

/** Called when the element that was tapped last has disappeared, as more taps may follow at its place. */
export const expectMoreTaps = () => {
  if (last) last = {...last, time: performance.now(), pressed: null};
};

/** Only phones need it: browsers report taps on alerts like all others. */
export const expectSecondTap = () => undefined;
