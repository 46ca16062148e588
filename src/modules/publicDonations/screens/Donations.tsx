import {useDispatch} from 'react-redux';

import {useTopBar} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {PageList} from '#/modules/donations/pages/PageList';
import {publicTabButtons} from '#/ui-kit/topBar/publicTabButtons';

import {Actions} from '../slice';

/** The donation pages for visitors: a tab of the public area. */
export default function PublicDonations({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const title = useAppSelector(({auth}) => auth.siteName);
  useTopBar(componentId, {title, ...publicTabButtons('publicDonations')});
  return (
    <PageList
      componentId={componentId}
      of="publicDonations"
      fetchPages={(reset) => dispatch(Actions.fetchDonationsRequest(reset))}
    />
  );
}
