import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {ReadingState, type Reading} from '#/ui-kit/ReadingState';

import {ErrorLine} from './ErrorLine';
import {FormPage} from './FormPage';
import type {EditFormState} from './useEditForm';

type EditFormProps = {
  form: EditFormState;
  /** Stands above the line that tells what is wrong. */
  header?: ReactNode;
  /** What the form needs from the site: the record that it changes, and what it offers to choose from. */
  readings?: Reading[];
  testID?: string;
  errorTestID?: string;
  children: ReactNode;
};

/** Draws a form of `useEditForm`: its fields, above them what is wrong, and over all of it a veil while it is sent. */
export const EditForm = (props: EditFormProps) => {
  const {form, header, readings = [], testID, errorTestID, children} = props;
  return (
    <View style={styles.page} testID={testID}>
      <ReadingState readings={readings} />
      <FormPage scrollProps={form.scrollProps} isBusy={form.isBusy} style={styles.form}>
        {header}
        <ErrorLine message={form.problem?.message ? t(form.problem.message) : ''} testID={errorTestID} />
        {children}
      </FormPage>
    </View>
  );
};

const styles = StyleSheet.create({page: {flex: 1}, form: {paddingHorizontal: 16, paddingBottom: 16}});
