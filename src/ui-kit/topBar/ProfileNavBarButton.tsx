import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Icons} from '#/icons/Icons';

import {NavBarButton} from './NavBarButton';
import type {TopBarButtonProps} from './topBarButton';

/** The user's photo, or a placeholder. It opens their profile. */
export const ProfileNavBarButton = (props: TopBarButtonProps) => {
  const photo = useAppSelector(({auth, contacts}) => contacts.dataById[auth.userId]?.image_URL);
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
