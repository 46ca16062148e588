import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {Button} from '#/ui-kit/Button';
import {EditForm} from '#/ui-kit/form/EditForm';

import type {ItemFormState} from './useItemForm';

/** The page of a form of `useItemForm`: its fields and, for what exists already, the button that deletes it. */
export const ItemForm = ({form, children}: {form: ItemFormState; children: ReactNode}) => (
  <EditForm form={form} testID={form.kind.testID} errorTestID={form.kind.errorTestID}>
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
