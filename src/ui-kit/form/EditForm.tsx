import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

import {ErrorLine} from './ErrorLine';
import {FormPage} from './FormPage';
import type {EditFormState} from './useEditForm';

type EditFormProps = {
  form: EditFormState;
  /** Stands above the line that tells what is wrong. */
  header?: ReactNode;
  /** What the form shows is still being read. */
  isLoading?: boolean;
  /** Reads what the form offers to choose from again: offline it may have come without. */
  onConnectionAvailable?: () => void;
  testID?: string;
  errorTestID?: string;
  children: ReactNode;
};

/** Draws a form of `useEditForm`: its fields, above them what is wrong, and over all of it a veil while it is sent. */
export const EditForm = (props: EditFormProps) => {
  const {form, header, isLoading, onConnectionAvailable, testID, errorTestID, children} = props;
  return (
    <View style={styles.page} testID={testID}>
      <NetworkActivityBar
        active={isLoading}
        absolutePosition="progress"
        onConnectionAvailable={onConnectionAvailable}
      />
      <FormPage scrollProps={form.scrollProps} isBusy={form.isBusy} style={styles.form}>
        {header}
        <ErrorLine message={form.problem?.message ? t(form.problem.message) : ''} testID={errorTestID} />
        {children}
      </FormPage>
    </View>
  );
};

const styles = StyleSheet.create({page: {flex: 1}, form: {paddingHorizontal: 16, paddingBottom: 16}});
