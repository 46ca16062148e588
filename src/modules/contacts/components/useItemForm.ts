import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import type {TrackedAction} from '#/core/store/requestActions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {dialogs} from '#/platform/dialogs';
import {useEditForm, type Problem} from '#/ui-kit/form/useEditForm';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import type {ContactEntity} from '../types';

type Kind = {
  entity: ContactEntity;
  name: MessageKey;
  deleteTitle: MessageKey;
  /** The field with the item's types (home, work …), and the request for them. */
  types: 'addressTypes' | 'phoneTypes' | 'websiteTypes';
  readTypes: () => TrackedAction;
  /** Prefix of the form's test ids. */
  testID: string;
  errorTestID: string;
};

const kinds = {
  email: {
    entity: 'Email',
    name: 'contacts.editInfo.errors.email',
    deleteTitle: 'contacts.editInfo.deleteEmail',
    types: 'addressTypes',
    readTypes: GlobalActions.fetchAddressTypes,
    testID: 'editEmailScreen',
    errorTestID: 'editEmailScreen.error',
  },
  phone: {
    entity: 'Phone',
    name: 'contacts.editInfo.errors.phone',
    deleteTitle: 'contacts.editInfo.deletePhone',
    types: 'phoneTypes',
    readTypes: GlobalActions.fetchPhoneTypes,
    testID: 'editPhoneScreen',
    errorTestID: 'editPhoneScreen.error',
  },
  website: {
    entity: 'Website',
    name: 'contacts.editInfo.errors.website',
    deleteTitle: 'contacts.editInfo.deleteWebsite',
    types: 'websiteTypes',
    readTypes: GlobalActions.fetchWebsiteTypes,
    testID: 'EditWebsiteScreen',
    errorTestID: 'editWebsiteScreen.error',
  },
  address: {
    entity: 'Address',
    name: 'contacts.editInfo.errors.address',
    deleteTitle: 'contacts.editInfo.deleteAddress',
    types: 'addressTypes',
    readTypes: GlobalActions.fetchAddressTypes,
    testID: 'EditAddressScreen',
    errorTestID: 'EditAddressScreen.error',
  },
} satisfies Record<string, Kind>;

/** Properties of the screens of all four kinds. */
export type ItemFormProps = ScreenProps & {contactId: Id};

type ItemFormOptions = ItemFormProps & {
  kind: keyof typeof kinds;
  /** Missing for a new item. */
  itemId?: Id;
  findProblem: () => Problem | undefined;
  update: (ids: {contactId: Id; formId: string}) => ReturnType<(typeof Actions)[`requestUpdate${ContactEntity}`]>;
};

/** Adds, changes or deletes one e-mail, phone, website or address of a contact. Render it in an `ItemForm`. */
export const useItemForm = (options: ItemFormOptions) => {
  const {componentId, contactId, itemId, findProblem, update} = options;
  const kind: Kind = kinds[options.kind];
  const entity = t(kind.name);
  const hasTypes = useAppSelector(({global}) => Object.keys(global[kind.types]).length > 0);
  const choices = useChoices(hasTypes ? [] : kind.readTypes());

  const form = useEditForm({
    componentId,
    findProblem,
    save: () => update({contactId, formId: componentId}),
    saveFailure: t(itemId ? 'contacts.editInfo.errors.updateError' : 'contacts.editInfo.errors.createError', {entity}),
    saveTestID: `${kind.testID}.saveButton`,
    cancelTestID: `${kind.testID}.cancelButton`,
  });

  const deleteItem = (id: Id) =>
    form.send(
      Actions.requestDeleteItemByEntity({contactId, entity: kind.entity, id}),
      t('contacts.editInfo.errors.deleteError', {entity}),
    );
  const askToDelete = (id: Id) =>
    dialogs.alert(t('contacts.editInfo.alert.deleteAlertTitle'), t('contacts.editInfo.alert.deleteAlertSubtitle'), [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t('contacts.editInfo.alert.alertDeleteButton'), style: 'destructive', onPress: () => deleteItem(id)},
    ]);

  return {...form, kind, choices, askToDelete: itemId ? () => askToDelete(itemId) : undefined};
};

export type ItemFormState = ReturnType<typeof useItemForm>;
