import {useDispatch} from 'react-redux';

import type {ScreenProps} from '#/core/navigation/types';

import {PageList} from '../pages/PageList';
import {Actions} from '../slice';

/** The donation pages for users. */
export default function Donations({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  return (
    <PageList
      componentId={componentId}
      of="donations"
      fetchPages={(reset) => dispatch(Actions.fetchDonationsRequest(reset))}
    />
  );
}
