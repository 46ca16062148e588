import {StyleSheet} from 'react-native';
import {ScreenStack, ScreenStackItem} from 'react-native-screens';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import type {PageStackProps} from './PageStackProps';

/**
 * Renders items on top of each other, the last one visible, with the phone's own transitions. Modals are pushed from
 * below instead of shown as the phone's modals, so that overlays and the PIN can be above them.
 */
export const PageStack = ({ids, children, onDismissed, canSwipeBack, isModal}: PageStackProps) => (
  <ScreenStack style={StyleSheet.absoluteFill}>
    {ids.map((id, i) => (
      <ScreenStackItem
        key={id}
        screenId={id}
        style={StyleSheet.absoluteFill}
        activityState={2}
        stackPresentation="push"
        stackAnimation={isModal?.(id) ? 'slide_from_bottom' : 'default'}
        headerConfig={{hidden: true}}
        gestureEnabled={DeviceMetrics.isIOS && i > 0 && !isModal && (canSwipeBack?.(id) ?? true)}
        nativeBackButtonDismissalEnabled={false}
        onDismissed={() => onDismissed(id)}
      >
        {children(id)}
      </ScreenStackItem>
    ))}
  </ScreenStack>
);
