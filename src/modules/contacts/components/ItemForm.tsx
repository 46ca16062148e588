import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {Button} from '#/ui-kit/buttons/Button';
import {EditForm} from '#/ui-kit/form/EditForm';
import type {FetchState} from '#/ui-kit/status/FetchStatus';

import type {ItemFormState} from './useItemForm';

type ItemFormProps = {
  form: ItemFormState;
  /** Requests for the form's options, besides the types. */
  requests?: FetchState[];
  children: ReactNode;
};

/** The page of a `useItemForm` form: its fields and, for an existing item, the button that deletes it. */
export const ItemForm = ({form, requests = [], children}: ItemFormProps) => (
  <EditForm
    form={form}
    requests={[form.choices, ...requests]}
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
