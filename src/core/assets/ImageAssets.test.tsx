import {readdirSync} from 'node:fs';

import {ImageAssets} from './ImageAssets';

const tabs =
  'activities calendar cases contributions donations events groups memberships news notes petitions profile relationships surveys tags more-tab';

it('has a picture for every name that the core uses', () => {
  const names = [
    ...tabs.split(' ').flatMap((tab) => [`tabs/${tab}`, `tabs/${tab}-active`]),
    ...['start-tooltip-1', 'start-tooltip-2', 'start-tooltip-3', 'tooltipTopArrow'],
  ];
  expect(names.filter((name) => !ImageAssets.getOptional(name))).toEqual([]);
});

it('uses the getter added last first, and falls back to the default picture with a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const core = ImageAssets.get('tabs/notes');
  expect(ImageAssets.getOptional('tabs/contacts')).toBeNull();
  expect(ImageAssets.getOptional('')).toBeNull();
  expect(warn).not.toHaveBeenCalled();

  const missing = ImageAssets.get('tabs/contacts');
  expect(missing).toBeTruthy();
  expect(warn).toHaveBeenCalledWith('!! Not found asset: tabs/contacts');

  ImageAssets.addGetter((name) => (name.startsWith('tabs/') ? {uri: `first:${name}`} : null));
  ImageAssets.addGetter((name) => (name === 'tabs/contacts' ? {uri: 'second'} : null));
  expect(ImageAssets.get('tabs/contacts')).toEqual({uri: 'second'});
  expect(ImageAssets.get('tabs/notes')).toEqual({uri: 'first:tabs/notes'});
  expect(core).not.toEqual({uri: 'first:tabs/notes'});
  expect(ImageAssets.getOptional('start-tooltip-1')).toBeTruthy();
  warn.mockRestore();
});

it('uses the largest size in browsers, which every picture has', () => {
  const address = '/assets/src/core/assets/tabs/notes.e9ef96f8.png';
  ImageAssets.addGetter((name) => (name === 'tabs/notes' ? {uri: address, width: 28, height: 28} : null));
  expect(ImageAssets.get('tabs/notes')).toEqual({uri: address.replace('.png', '@3x.png'), width: 28, height: 28});

  const files = readdirSync('src', {recursive: true, encoding: 'utf8'});
  // App icons aren't shown in the app, so they need no other sizes.
  const smallest = files.filter((file) => /^[^@]*\.png$/.test(file) && !/assets.app/.test(file));
  expect(smallest.length).toBeGreaterThan(30);
  expect(smallest.filter((file) => !files.includes(file.replace('.png', '@3x.png')))).toEqual([]);
});
