import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {NavBarButton} from '#/ui-kit/NavBarButton';
import type {TopBarButtonProps} from './topBarButton';

type AddActivityNavBarButtonProps = Omit<TopBarButtonProps, 'onPress'> & {
  /** Gets a function that reads the activities on show again: for when the new one is saved. */
  onPress?: (refreshActivities: () => void) => void;
};

export const AddActivityNavBarButton = ({onPress, ...props}: AddActivityNavBarButtonProps) => {
  const dispatch = useDispatch();
  return (
    <NavBarButton
      image={Icons.Add}
      accessibilityLabel={t('cases.details.addActivity')}
      {...props}
      onPress={() => onPress?.(() => dispatch({type: 'QUIL/ACTIVITIES/FETCH_ACTIVITIES_SNAPSHOT_REQUEST'}))}
    />
  );
};
