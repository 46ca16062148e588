import {focus} from '#/platform/focus';

import {MIN_READING_MS, queue} from './queue';
import type {Dialogs} from './types';

const STYLE = `
.fernhop-dialog {position: fixed; margin: 0; padding: 24px; border: 0; max-width: none; max-height: none;
  box-sizing: border-box; background: rgba(0, 0, 0, 0.45); font: 16px/1.4 SourceSansPro-Regular, system-ui, sans-serif}
.fernhop-dialog[open] {display: flex; align-items: center; justify-content: center}
.fernhop-dialog::backdrop {background: transparent}
.fernhop-dialog > div {box-sizing: border-box; width: 100%; max-width: 320px; max-height: 100%; overflow: auto;
  padding: 22px 12px 10px; border-radius: 12px; background: #fefefe; color: #354052; box-shadow: 0 8px 30px rgba(0, 0, 0, 0.3)}
.fernhop-dialog h2 {margin: 0 12px; font-size: 19px; font-weight: 600; line-height: 1.3}
.fernhop-dialog p {margin: 8px 12px 0; white-space: pre-line; overflow-wrap: anywhere}
.fernhop-dialog footer {display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin-top: 14px}
.fernhop-dialog button {min-height: 44px; padding: 8px 12px; border: 0; border-radius: 6px; background: none;
  color: #326fa7; font: inherit; font-weight: 600; cursor: pointer}
.fernhop-dialog button[data-style=destructive] {color: #c40d0d}
.fernhop-dialog button:hover {background: #ebecf0}
.fernhop-dialog button:focus-visible {outline: 2px solid #326fa7}
`;

const addStyleOnce = () => {
  if (document.getElementById('fernhop-dialog-style')) return;
  const style = document.createElement('style');
  style.id = 'fernhop-dialog-style';
  style.textContent = STYLE;
  document.head.append(style);
};

/** By default a modal dialog covers the whole window; this one has to stay inside the phone frame. */
const coverFrame = (dialog: HTMLElement) => {
  const frame = document.getElementById('phone-frame')?.getBoundingClientRect();
  const {left, top, width, height} = frame ?? {left: 0, top: 0, width: window.innerWidth, height: window.innerHeight};
  Object.assign(dialog.style, {left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px`});
};

let count = 0;

const createText = <Tag extends 'h2' | 'p' | 'button'>(tag: Tag, text: string) => {
  const element = document.createElement(tag);
  element.id = `fernhop-dialog-${++count}`;
  element.textContent = text;
  return element;
};

/** Set while an alert is open. Called on Escape, Back or a tap outside. */
let leaveOpen: (() => void) | undefined;

const shown = queue((title, message, buttons = [], {cancelable = false, onDismiss} = {}) => {
  addStyleOnce();
  const dialog = document.createElement('dialog');
  const card = document.createElement('div');
  const footer = document.createElement('footer');
  dialog.className = 'fernhop-dialog';
  dialog.setAttribute('role', 'alertdialog');
  dialog.dataset.testid = 'dialog';

  const heading = createText('h2', title);
  card.append(heading);
  dialog.setAttribute('aria-labelledby', heading.id);
  if (message) {
    const text = createText('p', message);
    card.append(text);
    dialog.setAttribute('aria-describedby', text.id);
  }

  const restoreFocus = focus.remember();
  const placeAgain = () => coverFrame(dialog);
  const close = (then?: () => void) => {
    if (!dialog.isConnected) return;
    leaveOpen = undefined;
    window.removeEventListener('resize', placeAgain);
    dialog.close?.();
    dialog.remove();
    restoreFocus();
    then?.();
  };
  for (const {text, style = 'default', onPress} of buttons) {
    const button = createText('button', text);
    button.disabled = true;
    button.dataset.style = style;
    button.onclick = () => close(onPress);
    footer.append(button);
  }
  card.append(footer);
  dialog.append(card);

  const leave = () => {
    if (cancelable) close(onDismiss);
  };
  dialog.oncancel = (event) => {
    event.preventDefault();
    leave();
  };
  dialog.onclick = ({target}) => {
    if (target === dialog) leave();
  };
  // Browsers close a dialog at the second Escape or Back even if `cancel` is prevented, so open it again.
  dialog.onclose = () => {
    if (dialog.isConnected) dialog.showModal();
  };
  leaveOpen = leave;

  document.body.append(dialog);
  placeAgain();
  window.addEventListener('resize', placeAgain);
  if (dialog.showModal) dialog.showModal();
  else dialog.setAttribute('open', '');
  setTimeout(() => {
    footer.querySelectorAll('button').forEach((button) => (button.disabled = false));
    footer.querySelector('button')?.focus();
  }, MIN_READING_MS);
  return () => close();
});

export const dialogs: Dialogs = {
  ...shown,
  pressBack: () => {
    const isOpen = leaveOpen !== undefined;
    leaveOpen?.();
    return isOpen;
  },
};
