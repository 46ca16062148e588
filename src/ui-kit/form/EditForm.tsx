import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import type {FetchState} from '#/ui-kit/status/FetchStatus';

import {ErrorLine} from './ErrorLine';
import {FormPage} from './FormPage';
import type {EditFormState} from './useEditForm';

type EditFormProps = {
  form: EditFormState;
  /** Shown above the error message. */
  header?: ReactNode;
  /** The state of the requests for what the form needs: the record that it edits, and the options that it offers. */
  requests?: FetchState[];
  testID?: string;
  errorTestID?: string;
  children: ReactNode;
};

/** Renders a form of `useEditForm`: the error message, the fields, and a cover while the form is being sent. */
export const EditForm = (props: EditFormProps) => {
  const {form, header, requests = [], testID, errorTestID, children} = props;
  return (
    <FormPage
      scrollProps={form.scrollProps}
      isBusy={form.isBusy}
      requests={requests}
      style={styles.form}
      testID={testID}
    >
      {header}
      <ErrorLine message={form.problem?.message ? t(form.problem.message) : ''} testID={errorTestID} />
      {children}
    </FormPage>
  );
};

const styles = StyleSheet.create({form: {paddingHorizontal: 16, paddingBottom: 16}});
