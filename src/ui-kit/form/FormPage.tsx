import type {PropsWithChildren, ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {Covered} from '#/core/navigation/Covered';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';

import type {useFormScroll} from './useFormScroll';

type FormPageProps = PropsWithChildren<{
  scrollProps: ReturnType<typeof useFormScroll>['scrollProps'];
  /** Whether the form is being sent. Nothing can be pressed meanwhile. */
  isBusy: boolean;
  /** Style of the form. It ends above the phone's own bar at the bottom. */
  style?: StyleProp<ViewStyle>;
  /** Shown below the form, without scrolling with it. */
  footer?: ReactNode;
}>;

/** The page of a form that is sent to the site. */
export const FormPage = ({scrollProps, isBusy, style, footer, children}: FormPageProps) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {/* Keeps keyboards and screen readers from reaching the form below `SubmitOverlay`. */}
      <Covered isCovered={isBusy} style={styles.page}>
        <ScrollView {...scrollProps}>
          <View style={[!footer && {paddingBottom: bottom}, style]}>{children}</View>
        </ScrollView>
        {footer ? <View style={{paddingBottom: bottom}}>{footer}</View> : null}
      </Covered>
      <SubmitOverlay active={isBusy} />
    </View>
  );
};

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: AppConfig.colors.background}});
