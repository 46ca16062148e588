import type {PropsWithChildren} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';

import type {useFormScroll} from './useFormScroll';

type FormPageProps = PropsWithChildren<{
  scrollProps: ReturnType<typeof useFormScroll>['scrollProps'];
  /** The site is being asked: nothing can be pressed meanwhile. */
  isBusy: boolean;
}>;

/** The page of a form that is sent to the site. */
export const FormPage = ({scrollProps, isBusy, children}: FormPageProps) => (
  <View style={styles.page}>
    <ScrollView {...scrollProps}>{children}</ScrollView>
    <FullScreenActivityIndicator active={isBusy} />
  </View>
);

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: AppConfig.colors.background}});
