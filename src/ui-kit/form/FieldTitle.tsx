import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Text} from '#/ui-kit/Text';

/** A heading for a part of a form that has no label of its own. */
export const FieldTitle = ({children}: {children: ReactNode}) => <Text style={styles.title}>{children}</Text>;

const styles = StyleSheet.create({title: {marginTop: 21, fontSize: 16, color: AppConfig.colors.textFieldLabel}});
