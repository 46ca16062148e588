import {useSelector} from 'react-redux';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Icons} from '#/icons/Icons';
import {NavBarButton} from '#/ui-kit/NavBarButton';
import type {TopBarButtonProps} from './topBarButton';

/** What the button reads of the app's state, whose slices belong to modules. */
type UserPhoto = {
  auth?: {userId?: string | number};
  contacts?: {dataById?: Record<string, {image_URL?: string} | undefined>};
};

const getUserPhoto = ({auth, contacts}: UserPhoto) => contacts?.dataById?.[auth?.userId ?? '']?.image_URL;

/** The user's own photo, or the placeholder; leads to their profile. */
export const ProfileNavBarButton = (props: TopBarButtonProps) => {
  const photo = useSelector(getUserPhoto);
  return (
    <NavBarButton
      accessibilityLabel={t('tabs.profile')}
      {...props}
      testID="profile.navBar.button"
      image={photo ? {uri: QuilleryUtils.fixImageURL(photo)} : Icons.BlankProfile}
      defaultImage={Icons.BlankProfile}
      size={32}
      styleImage={{borderRadius: 15}}
      onPress={() => void NavigationService.showModal('contacts.UserProfile', {})}
    />
  );
};
