import {dialogs} from '../dialogs';
import {standIn} from '../standIn';
import type {Links} from './types';

const state = standIn('links', {opened: [] as string[], shared: [] as Parameters<Links['share']>[0][]});

const WEB = ['http:', 'https:'];
const APPS = ['tel:', 'mailto:', 'sms:', 'geo:'];

const getScheme = (url: string) => {
  try {
    return new URL(url).protocol;
  } catch {
    return '';
  }
};
// Some addresses come from a server, and a `javascript:` one would run in the app's own page.
const canOpen = (url: string) => [...WEB, ...APPS].includes(getScheme(url));

export const links: Links = {
  open: async (url) => {
    if (!canOpen(url)) throw new Error(`Nothing here opens "${getScheme(url)}" addresses`);
    state.opened.push(url);
    const link = document.createElement('a');
    link.href = url;
    link.rel = 'noopener noreferrer';
    // For other schemes, the browser opens another program and stays on the page.
    if (WEB.includes(getScheme(url))) link.target = '_blank';
    link.click();
  },
  canOpen: async (url) => canOpen(url),
  share: async (content) => {
    state.shared.push(content);
    const data = {title: content.title, text: content.message, url: content.url};
    if (!navigator.share) {
      // Copies the link and shows it, as otherwise nothing would seem to happen.
      dialogs.alert(content.title || content.message, content.url ?? content.message);
      return navigator.clipboard?.writeText([content.message, content.url].filter(Boolean).join('\n'));
    }
    try {
      await navigator.share(data);
    } catch (error) {
      if ((error as Error).name !== 'AbortError') throw error; // The user cancelled.
    }
  },
};
