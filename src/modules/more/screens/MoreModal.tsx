import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {t, tFeature} from '#/core/i18n/t';
import {useHardwareBack} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {getFeatureScreen} from '#/core/utils/features';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {Icons, type IconName} from '#/icons/Icons';
import {appState} from '#/platform/appState';
import {useFocusInside} from '#/ui-kit/accessibility/useFocusInside';
import {nativeDriver} from '#/ui-kit/animation/nativeDriver';
import {MenuButton} from '#/ui-kit/buttons/MenuButton';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {PressArea} from '#/ui-kit/PressArea';
import {usePermissionAndSystem} from '#/ui-kit/status/PermissionAndSystem';
import {Text} from '#/ui-kit/Text';

import {isCampaignAllowed, isNewsShown, type Access} from '../conditions';

const SLIDE_TIME = 250;
/** More than the height of any panel. */
const BELOW_SCREEN = 1000;

/** Features that aren't listed here are always shown. */
const conditions: Record<string, (access: Access) => boolean> = {
  News: isNewsShown,
  Petitions: (access) => isCampaignAllowed('petitions', access),
  Donations: ({permission}) => QuilleryUtils.isPermission('contribution.make_contributions', permission),
};

/** The More tab's panel, with the features that have no tab and the dashboards. */
export default function MoreModal({componentId}: ScreenProps) {
  const {userContactId, ...access} = usePermissionAndSystem();
  const {top, bottom} = useSafeAreaInsets();
  const [offset] = useState(() => new Animated.Value(BELOW_SCREEN));
  const [isClosing, setIsClosing] = useState(false);
  const panel = useRef<View>(null);
  useFocusInside(panel);

  const close = () => void NavigationService.dismissOverlay(componentId, NavigationService.MORE_SCREEN_ID);
  const closeAtOnce = useEffectEvent(close);

  useEffect(() => {
    const toValue = isClosing ? BELOW_SCREEN : 0;
    const slide = Animated.timing(offset, {toValue, duration: SLIDE_TIME, useNativeDriver: nativeDriver});
    slide.start(({finished}) => finished && isClosing && closeAtOnce());
    return () => slide.stop();
  }, [offset, isClosing]);

  useHardwareBack(componentId, () => {
    close();
    return true;
  });
  // Closes the panel when the app goes to the background, so that the user returns to the page below.
  useEffect(() => appState.subscribe((state) => state !== 'active' && closeAtOnce()), []);

  const features = AppConfig.more.moreFeaturesModalList.filter(
    ({name}) => !Object.hasOwn(conditions, name) || conditions[name](access),
  );
  const dashboards = AppConfig.more.moreFeaturesDashboardsModalList.filter((dashboard) =>
    QuilleryUtils.isPermission(dashboard.permission, access.permission),
  );

  const drawEntry = ({name, icon}: {name: string; icon: IconName}, screen: string, passProps?: {contactId: Id}) => (
    <MenuButton
      key={screen}
      icon={Icons[icon]}
      iconSize={28}
      title={tFeature(name)}
      testID={`MoreScreen.${name}`}
      style={styles.entry}
      onPress={() => {
        close();
        void NavigationService.showModal(screen, {passProps});
      }}
    />
  );

  return (
    <View style={styles.screen} accessibilityViewIsModal>
      <PressArea
        feedback={false}
        style={[StyleSheet.absoluteFill, styles.shade]}
        accessibilityLabel={t('common.cancel')}
        testID="MoreScreen.shade"
        onPress={() => setIsClosing(true)}
      />
      {/* Covers the panel's final position while it slides in, so that a double tap there doesn't close it. */}
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        style={[styles.place, {marginTop: top}]}
      >
        <Animated.View
          ref={panel}
          role="dialog"
          aria-modal
          aria-label={t('more.screenMore.screenTitle')}
          testID="MoreScreen.panel"
          style={[styles.panel, {paddingBottom: panelFoot(bottom), transform: [{translateY: offset}]}]}
        >
          {features.map((feature) => drawEntry(feature, getFeatureScreen(feature.name), {contactId: userContactId}))}
          {dashboards.length > 0 && (
            <View style={styles.titleRow}>
              <Text accessibilityRole="header" style={styles.title}>
                {t('more.screenMore.dashboards')}
              </Text>
              <ListItemSeparator kind="long" style={styles.titleLine} />
            </View>
          )}
          {dashboards.map((dashboard) => drawEntry(dashboard, `${getFeatureScreen(dashboard.name)}Dashboard`))}
        </Animated.View>
      </ScrollView>
    </View>
  );
}

/** Returns the bottom padding. The iPhone's home indicator may overlap it, but Android's navigation buttons may not. */
const panelFoot = (inset: number) => (DeviceMetrics.isIOS ? Math.max(4, inset - 10) : inset + 4);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end', overflow: 'hidden'},
  shade: {backgroundColor: '#00000050', cursor: 'auto'},
  place: {flexGrow: 0},
  panel: {paddingTop: 12, backgroundColor: '#FFFFFF'},
  entry: {marginBottom: 8},
  titleRow: {
    marginVertical: 10,
    marginHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
  },
  title: {marginRight: 12, fontSize: 16, color: colors.textFieldLabel},
  titleLine: {flex: 1},
});
