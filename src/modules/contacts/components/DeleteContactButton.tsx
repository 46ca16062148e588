import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {usePermission} from '#/core/store/permissions';
import {isSet} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {Button} from '#/ui-kit/buttons/Button';
import type {RecordState} from '#/ui-kit/record/useRecord';

import type {Contact} from '../types';

type DeleteContactButtonProps = {
  page: Pick<RecordState<Contact>, 'record' | 'askToRemove'>;
  /** The beginning of the question, which ends with the contact's name. */
  question: string;
  testID: string;
};

/** Deletes a contact after a question. Shown to users who may delete all contacts, or this one. */
export const DeleteContactButton = ({page, question, testID}: DeleteContactButtonProps) => {
  const {record: contact, askToRemove} = page;
  const mayDelete = usePermission('contact.delete.all') || isSet(contact?.can_delete);
  // Some texts end with a question mark, which belongs after the name.
  const opening = question.replace(/\s*\?$/, '');
  const ask = () =>
    askToRemove(`${opening} ${contact?.display_name ?? ''}?`, t('contacts.editInfo.alert.deleteContactAlertSubtitile'));

  return (
    mayDelete && (
      <Button
        icon={Icons.DeleteInfo}
        stroke={AppConfig.colors.link}
        title={t('contacts.editInfo.alert.deleteContactProfile')}
        testID={testID}
        onPress={ask}
      />
    )
  );
};
