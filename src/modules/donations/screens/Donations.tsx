import {useDispatch} from 'react-redux';

import {useModalBackButton} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';

import {PageList} from '../pages/PageList';
import {Actions} from '../slice';

/** The donation pages for users. */
export default function Donations(page: ScreenProps) {
  const dispatch = useDispatch();
  useModalBackButton(page);
  return (
    <PageList
      componentId={page.componentId}
      of="donations"
      fetchPages={(reset) => dispatch(Actions.fetchDonationsRequest(reset))}
    />
  );
}
