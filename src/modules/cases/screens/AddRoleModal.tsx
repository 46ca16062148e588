import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {leavePage} from '#/core/navigation/leavePage';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {dialogs} from '#/platform/dialogs';
import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import {Button} from '#/ui-kit/buttons/Button';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {Container} from '#/ui-kit/Container';
import {RadioButtonRow} from '#/ui-kit/inputs/RadioButtonRow';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {FetchStatus} from '#/ui-kit/status/FetchStatus';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {CaseParticipant} from '../types';

type AddRoleModalProps = ScreenProps & {
  caseId: Id;
  /** A role of the case to assign, or to reassign if somebody has it. If missing, the user picks one of all roles. */
  role?: CaseParticipant;
};

/** Returns a role's id without its direction: `7` for `7_b_a`. */
const roleNumber = (roleId: unknown) => String(roleId ?? '').replace(/\D/g, '');

/** Assigns a role in a case to a contact. */
export default function AddRoleModal({caseId, role, ...page}: AddRoleModalProps) {
  const dispatch = useDispatch();
  const item = useAppSelector(Selectors.case(caseId));
  const caseRoles = useAppSelector(({cases}) => cases.caseRoles);
  const choices = useChoices(Actions.fetchCaseDependencies());
  const [checked, setChecked] = useState<Id | undefined>(role?.relation_type);
  const [contactId, setContactId] = useState<Id>();
  const {isRunning, run} = useOwnRequest();
  // Kept from when the page opened: after a lost response, the second try would otherwise be refused as a duplicate.
  const [participants] = useState(item?.participants);

  /** Searches contacts of the type that the role needs: side A's for the direction `b_a`, otherwise side B's. */
  const find = () => {
    const wanted = caseRoles.find(({id}) => sameId(id, roleNumber(checked)));
    const contactType = String(checked).includes('b_a') ? wanted?.contact_type_a : wanted?.contact_type_b;
    void NavigationService.showModal('search.SearchModal', {
      passProps: {
        filter: contactType ? {contact_type: contactType} : undefined,
        onContactChoose: (id: Id) => {
          dispatch(ContactsActions.checkDownloadContacts([id]));
          setContactId(id);
        },
      },
    });
  };

  const assign = () => {
    const clientId = item?.contact_id?.[1];
    if (!checked || !contactId || !clientId) return;
    const hasRole = participants?.some(
      ({contact_id, relation_type}) =>
        sameId(contact_id, contactId) && sameId(roleNumber(relation_type), roleNumber(checked)),
    );
    if (hasRole) {
      dialogs.alert(t('common.error'), t('cases.details.alert.dublicateRole'));
      return;
    }
    const replacedRelationId = role?.contact_id ? role.relation_id : undefined;
    run(Actions.assignCaseRole({caseId, clientId, contactId, roleId: checked, replacedRelationId}), () =>
      leavePage(page),
    );
  };

  const roles = role ? [{id: role.relation_type ?? '', label_a_b: role.relation}] : caseRoles;
  return (
    <Container safeArea testID="cases.AddRoleModal">
      <FetchStatus requests={[choices]}>
        <ScrollView style={styles.roles}>
          {roles.map(({id, label_a_b}) => (
            <View key={id}>
              <RadioButtonRow id={id} title={label_a_b} checked={sameId(id, checked)} onPress={setChecked} />
              {sameId(id, checked) && <Holder contactId={contactId} onPress={find} />}
            </View>
          ))}
        </ScrollView>
      </FetchStatus>
      <ListItemSeparator kind="long" />
      <View style={styles.buttons}>
        <BorderButton title={t('common.cancel')} onPress={() => leavePage(page)} style={styles.button} />
        {checked && contactId && (
          <Button
            primary
            title={t('cases.details.addActivity')}
            onPress={assign}
            style={styles.button}
            testID="AddRoleModal.addButton"
          />
        )}
      </View>
      <SubmitOverlay active={isRunning} />
    </Container>
  );
}

/** The contact chosen for the role. A press opens the search. */
const Holder = ({contactId, onPress}: {contactId?: Id; onPress: () => void}) => {
  const contact = useAppSelector(ContactsSelectors.contact(contactId));
  return (
    <ContactRow
      id={contact && contactId}
      name={contact?.display_name ?? t('cases.modal.contactTitle')}
      avatarUrl={contact?.image_URL}
      contactType={contact}
      verticalTextAligment="center"
      textColor={contact ? undefined : AppConfig.colors.link}
      onPress={onPress}
      testID="AddRoleModal.contact"
    />
  );
};

const styles = StyleSheet.create({
  roles: {flex: 1},
  buttons: {flexDirection: 'row', gap: 10, padding: 10},
  button: {flex: 1},
});
