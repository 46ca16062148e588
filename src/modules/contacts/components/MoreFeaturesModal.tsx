import {ScrollView, StyleSheet} from 'react-native';

import {t, tFeature} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {enabledFeatures, getFeatureScreen, type FeatureEntry} from '#/core/utils/features';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Icons} from '#/icons/Icons';
import {MenuButton} from '#/ui-kit/buttons/MenuButton';
import {Sheet} from '#/ui-kit/sheets/Sheet';

type MoreFeaturesModalProps = {
  features: FeatureEntry[];
  isVisible: boolean;
  onClose: () => void;
  /** Properties of the opened screen, besides its title. */
  passProps: Record<string, unknown>;
};

/** Lets the sheet start to close before the screen opens. */
const PAUSE_BEFORE_SCREEN = 200;

/** Menu of a contact's activities, notes, groups etc., as far as the user may see them. */
export const MoreFeaturesModal = ({features, isVisible, onClose, passProps}: MoreFeaturesModalProps) => {
  const permission = useAppSelector(({global}) => global.permission);
  const enabled = useAppSelector(({global}) => global.enabledBackendComponents);
  const shown = enabledFeatures(features, enabled).filter(({name}) =>
    QuilleryUtils.checkPermissions(name, permission, 'all'),
  );

  const open = (name: string) => {
    const screen = name === 'activities' ? 'activities.ActivitiesForContact' : getFeatureScreen(name);
    const options = {passProps: {...passProps, title: tFeature(name)}};
    setTimeout(() => void NavigationService.showModal(screen, options), PAUSE_BEFORE_SCREEN);
    // On iPhones the sheet stays open below the screen, for the next choice.
    if (DeviceMetrics.isAndroid) onClose();
  };

  return (
    <Sheet
      isVisible={isVisible}
      onClose={onClose}
      label={t('more.screenMore.screenTitle')}
      style={styles.sheet}
      testID="MoreFeaturesModal"
    >
      <ScrollView>
        {shown.map(({name, icon}) => (
          <MenuButton
            key={name}
            icon={Icons[icon]}
            iconSize={28}
            title={tFeature(name)}
            testID={`MoreFeaturesModal.${name}`}
            onPress={() => open(name)}
          />
        ))}
      </ScrollView>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  sheet: {maxHeight: '80%', paddingTop: 12, paddingBottom: 4},
});
