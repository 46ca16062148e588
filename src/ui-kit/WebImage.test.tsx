import {fireEvent, render, screen} from '@testing-library/react';

import {Icons} from '#/icons/Icons';

import {WebImage} from './WebImage';

const Default = () => <span>default</span>;
const picture = () => document.querySelector('img')!;
const photo = (name: string) => ({uri: `https://example.org/${name}.png`});

it('shows the default until the picture has loaded, and loads the same address only once', () => {
  const {rerender} = render(<WebImage source={photo('ada')} defaultSource={Default as any} />);
  screen.getByText('default');
  const loading = picture();
  fireEvent.load(loading);
  expect(screen.queryByText('default')).toBeNull();

  rerender(<WebImage source={photo('ada')} defaultSource={Default as any} />);
  expect(picture()).toBe(loading);
  expect(screen.queryByText('default')).toBeNull();
});

it('keeps the default when the picture fails, until there is another picture', () => {
  const log = jest.spyOn(console, 'info').mockImplementation();
  const {rerender} = render(<WebImage source={photo('gone')} defaultSource={Default as any} />);
  fireEvent.error(picture());
  expect(picture()).toBeNull();
  screen.getByText('default');
  expect(log).toHaveBeenCalledWith('IMAGE LOAD ERROR: source: {"uri":"https://example.org/gone.png"}');

  rerender(<WebImage source={photo('new')} defaultSource={Default as any} />);
  fireEvent.load(picture());
  expect(screen.queryByText('default')).toBeNull();
});

it('is decorative for screen readers unless it has a label', () => {
  const {rerender} = render(<WebImage source={photo('ada')} />);
  expect(picture().getAttribute('alt')).toBe('');
  rerender(<WebImage source={photo('ada')} accessibilityLabel="Your QR code" />);
  expect(picture().getAttribute('alt')).toBe('Your QR code');
});

it('renders an icon at once', () => {
  render(<WebImage source={Icons.BlankProfile} defaultSource={Default as any} svgImageSize={24} />);
  expect(document.querySelector('svg')!.getAttribute('width')).toBe('24');
  expect(screen.queryByText('default')).toBeNull();
});
