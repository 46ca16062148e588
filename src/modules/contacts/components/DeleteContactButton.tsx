import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {isSet, type Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {dialogs} from '#/platform/dialogs';
import {Button} from '#/ui-kit/Button';
import {PermissionAndSystemCheck} from '#/ui-kit/PermissionAndSystemCheck';

import {Actions} from '../actions';
import type {Contact} from '../types';

type DeleteContactButtonProps = {
  contactId: Id;
  contact?: Contact;
  /** Opens the question; the contact's name follows. */
  question: string;
  /** The user has said yes; the contact goes next. */
  onDelete?: () => void;
  testID: string;
};

/** Deletes a contact after a question. Shown to those who may delete all contacts, or this one. */
export const DeleteContactButton = ({contactId, contact, question, onDelete, testID}: DeleteContactButtonProps) => {
  const dispatch = useDispatch();
  const remove = () => {
    onDelete?.();
    dispatch(Actions.requestDeleteItemByEntity({contactId, entity: 'Contact', id: contactId}));
  };
  // The mark comes once, after the name, though some texts have one of their own.
  const opening = question.replace(/\s*\?$/, '');
  const ask = () =>
    dialogs.alert(
      `${opening} ${contact?.display_name ?? ''}?`,
      t('contacts.editInfo.alert.deleteContactAlertSubtitile'),
      [
        {text: t('common.cancel'), style: 'cancel'},
        {text: t('contacts.editInfo.alert.alertDeleteButton'), style: 'destructive', onPress: remove},
      ],
    );

  return (
    <PermissionAndSystemCheck permissionNeeded="contact.delete.all" isAclPermisionAllowed={isSet(contact?.can_delete)}>
      <Button
        icon={Icons.DeleteInfo}
        stroke={AppConfig.colors.link}
        title={t('contacts.editInfo.alert.deleteContactProfile')}
        testID={testID}
        onPress={ask}
      />
    </PermissionAndSystemCheck>
  );
};
