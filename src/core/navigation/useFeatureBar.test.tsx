import {act} from '@testing-library/react';

import {openTestPage} from '#/testing/openTestPage';

import {engine} from './engine';
import {NavigationService} from './NavigationService';
import {useFeatureBar} from './useFeatureBar';

jest.useFakeTimers();

it('opens the profile by the button that an edition adds for the feature', () => {
  const showModal = jest.spyOn(NavigationService, 'showModal').mockResolvedValue(undefined as never);
  const Events = ({componentId}: {componentId: string}) => {
    useFeatureBar({componentId}, {title: 'Events', name: 'events'});
    return null;
  };
  const {page} = openTestPage({}, (id) => <Events componentId={id} />);
  act(() => engine.pressButton(page, 'events-burger'));
  expect(showModal).not.toHaveBeenCalled();
  act(() => engine.pressButton(page, 'events-profile'));
  expect(showModal).toHaveBeenCalledWith('contacts.UserProfile');
});
