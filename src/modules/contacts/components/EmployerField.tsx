import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {sameId, type Id} from '#/core/utils/values';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {FieldTitle} from '#/ui-kit/form/FieldTitle';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {ContactFields} from '../useContactFields';

const FIELD = 'current_employer_id';

/** The organisation that a person works for, chosen in a search by name. */
export const EmployerField = ({fields: {contact, value, change}}: {fields: ContactFields}) => {
  const dispatch = useDispatch();
  const mayViewAll = usePermission('contact.view.all');
  const employerId = value(FIELD);
  const employer = useAppSelector(Selectors.contact(employerId));
  // Users who only see themselves have no organisations to choose from.
  const hasOtherContacts = useAppSelector(({contacts}) => contacts.contactIds.length > 1);
  if (!hasOtherContacts && !contact?.current_employer) return null;

  const nameOnProfile = sameId(employerId, contact?.current_employer_id) ? contact?.current_employer : undefined;
  const find = () =>
    void NavigationService.showModal('search.SearchModal', {
      passProps: {
        filter: {contact_type: QuilleryUtils.convertContactTypeToServer('organization')},
        onContactChoose: (id: Id) => {
          dispatch(Actions.checkDownloadContacts([id]));
          change(FIELD, String(id));
        },
      },
    });

  return (
    <>
      <FieldTitle>{t('contacts.editContact.currentEmployerTitle')}</FieldTitle>
      <ContactRow
        id={employerId}
        name={employer?.display_name || nameOnProfile || t('contacts.editContact.currentEmployer')}
        avatarUrl={employer?.image_URL}
        contactType="organization"
        defaultImageOrganization
        separator={false}
        verticalTextAligment="center"
        textColor={employerId ? AppConfig.colors.title : AppConfig.colors.link}
        onPress={hasOtherContacts || mayViewAll ? find : undefined}
        clearButtonVisible={Boolean(employerId) && hasOtherContacts}
        onActionPress={() => change(FIELD, '')}
        wrapperStyles={styles.row}
        testID="edit.userProfile.employer"
      />
    </>
  );
};

/** The row has margins of its own, so the form's are undone. */
const styles = StyleSheet.create({row: {marginHorizontal: -16}});
