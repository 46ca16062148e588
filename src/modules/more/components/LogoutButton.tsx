import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {confirmClosing} from '#/core/navigation/unsavedInput';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Icons, type IconName} from '#/icons/Icons';
import {Actions as AuthActions} from '#/modules/auth/actions';
import {Button} from '#/ui-kit/buttons/Button';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';

import {Selectors} from '../slice';

type LogoutButtonProps = {icon: IconName; align?: 'flex-start' | 'center'; separator?: boolean};

/** Logs the user out. The auth worker then opens the login screen. */
export const LogoutButton = ({icon, align = 'flex-start', separator}: LogoutButtonProps) => {
  const dispatch = useDispatch();
  const canLogOut = useAppSelector(Selectors.canLogOut);
  const [isWaiting, setIsWaiting] = useState(false);
  if (!canLogOut) return null;

  const logOut = async () => {
    setIsWaiting(true);
    // Waits for forms that are being saved, also on other tabs, and asks before unsaved input is lost.
    if (await confirmClosing()) dispatch(AuthActions.logout());
    setIsWaiting(false);
  };

  return (
    <>
      {separator ? <ListItemSeparator kind="long" /> : null}
      <Button
        icon={Icons[icon]}
        stroke={AppConfig.colors.link}
        title={t('contacts.userProfile.logout')}
        testID="MoreScreen.logoutButton"
        style={{justifyContent: align}}
        disabled={isWaiting}
        onPress={() => void logOut()}
      />
    </>
  );
};
