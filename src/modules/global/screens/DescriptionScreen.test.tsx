import {act, screen} from '@testing-library/react';

import {openTestPage} from '#/testing/openTestPage';

import DescriptionScreen from './DescriptionScreen';

it('shows the host of a page that a link in the text has opened', () => {
  jest.useFakeTimers();
  openTestPage({}, (componentId) => <DescriptionScreen componentId={componentId} description="<a>Log in</a>" />);
  const {contentWindow: source} = screen.getByTestId<HTMLIFrameElement>('global.description');
  const data = {fernhopPage: {url: 'https://evil.example/?crm.oak.example'}};
  act(() => void window.dispatchEvent(new MessageEvent('message', {source, data})));
  screen.getByText('evil.example');
});
