import type {PropsWithChildren, ReactNode} from 'react';
import {ScrollView, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConfig} from '#/core/config/AppConfig';
import {Covered} from '#/core/navigation/Covered';
import {FetchStatus, type FetchState} from '#/ui-kit/status/FetchStatus';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';

import type {useFormScroll} from './useFormScroll';

type FormPageProps = PropsWithChildren<{
  scrollProps: ReturnType<typeof useFormScroll>['scrollProps'];
  /** Whether the form is being sent. Nothing can be pressed meanwhile. */
  isBusy: boolean;
  /** The state of the requests for what the form needs. If given, the form also shows that the phone is offline. */
  requests?: FetchState[];
  /** Style of the form. It ends above the phone's own bar at the bottom. */
  style?: StyleProp<ViewStyle>;
  /** Shown below the form, without scrolling with it. */
  footer?: ReactNode;
  testID?: string;
}>;

/** The page of a form that is sent to the site. */
export const FormPage = ({scrollProps, isBusy, requests, style, footer, testID, children}: FormPageProps) => {
  const {bottom} = useSafeAreaInsets();
  const form = (
    <ScrollView {...scrollProps}>
      <View style={style}>
        {children}
        {!footer && <View style={{height: bottom}} />}
      </View>
    </ScrollView>
  );
  return (
    <View style={styles.page} testID={testID}>
      {/* Keeps keyboards and screen readers from reaching the form below `SubmitOverlay`. */}
      <Covered isCovered={isBusy} style={styles.page}>
        {requests ? (
          <FetchStatus requests={requests} bottomInset={footer ? 0 : bottom}>
            {form}
          </FetchStatus>
        ) : (
          form
        )}
        {footer ? <View style={{paddingBottom: bottom}}>{footer}</View> : null}
      </Covered>
      <SubmitOverlay active={isBusy} />
    </View>
  );
};

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: AppConfig.colors.background}});
