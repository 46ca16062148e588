import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {Button} from '#/ui-kit/buttons/Button';
import {EditForm} from '#/ui-kit/form/EditForm';
import type {Reading} from '#/ui-kit/status/ReadingState';

import type {ItemFormState} from './useItemForm';

type ItemFormProps = {
  form: ItemFormState;
  /** Requests for the form's options, besides the types. */
  readings?: Reading[];
  children: ReactNode;
};

/** The page of a `useItemForm` form: its fields and, for an existing item, the button that deletes it. */
export const ItemForm = ({form, readings = [], children}: ItemFormProps) => (
  <EditForm
    form={form}
    readings={[form.choices, ...readings]}
    testID={form.kind.testID}
    errorTestID={form.kind.errorTestID}
  >
    {children}
    {form.askToDelete && (
      <Button
        title={t(form.kind.deleteTitle)}
        icon={Icons.DeleteInfo}
        onPress={form.askToDelete}
        style={styles.delete}
        testID={form.kind.deleteTitle}
      />
    )}
  </EditForm>
);

const styles = StyleSheet.create({delete: {marginTop: 24}});
