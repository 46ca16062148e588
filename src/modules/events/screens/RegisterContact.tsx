import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {useAppSelector} from '#/core/store/useAppSelector';
import {showFailure, useOwnRequest} from '#/core/store/useOwnRequest';
import type {Id} from '#/core/utils/values';
import {ContactsField} from '#/modules/search/ContactsField';
import {dialogs} from '#/platform/dialogs';
import {keyboard} from '#/platform/keyboard';
import {CriteriaChips} from '#/ui-kit/filter/CriteriaChips';
import {useFormProblem} from '#/ui-kit/form/useFormProblem';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {EventRegisterSuccess} from '../components/EventRegisterSuccess';
import {RegistrationForm} from '../components/RegistrationForm';
import {usePriceChoice} from '../components/usePriceChoice';
import {feeDataOf} from '../prices';
import {AlreadyRegistered, refusalText} from '../registrationErrors';
import {Selectors} from '../slice';

/** Registers other people for an event, all with the same roles and fees. */
export default function RegisterContact({componentId, eventId}: ScreenProps & {eventId: Id}) {
  const event = useAppSelector(Selectors.event(eventId));
  const placesLeft = useAppSelector(Selectors.placesLeft(eventId));
  const [contactIds, setContactIds] = useState<Id[]>([]);
  const roles = useRoles(event?.default_role_id);
  const prices = usePriceChoice(eventId);
  const {scrollProps, scrollToTop} = useFormScroll();
  const {isRunning, run} = useOwnRequest();
  const [outcome, setOutcome] = useState<{refused: number}>();
  useUnsavedInput(contactIds.length > 0 && !outcome);

  const roleChoices = useChoices(Actions.fetchParticipantRoles());

  const {problem, check} = useFormProblem(() => {
    if (!contactIds.length) return {message: t('events.register.validation.selectContacts')};
    if (!roles.chosen.length) return {message: t('events.register.validation.selectParticipantRoles')};
    return prices.problem;
  });
  const submit = () => {
    keyboard.dismiss();
    if (check()) return scrollToTop();
    const fees = feeDataOf(prices.selection);
    const request = Actions.contactsRegistrationRequest(eventId, contactIds, fees, roles.chosen, componentId);
    run(request, () => setOutcome({refused: 0}), {
      onFailure: (error) =>
        error instanceof AlreadyRegistered ? setOutcome({refused: error.count}) : showFailure(error),
    });
  };

  if (outcome) {
    return (
      <EventRegisterSuccess
        screenTitle={t('events.register.success.registerContactTitle')}
        showSuccessTitle={outcome.refused < contactIds.length}
        eventTitle={event?.title}
        warningTitle={outcome.refused ? refusalText(outcome.refused) : undefined}
        backLinkTitle={t('events.register.success.backToParticipantLink')}
        componentId={componentId}
      />
    );
  }
  return (
    <RegistrationForm
      eventId={eventId}
      prices={prices}
      pickerLabel={t('events.register.priceSets.title')}
      problem={problem?.message}
      requests={[roleChoices]}
      isBusy={isRunning}
      onSubmit={submit}
      scrollProps={scrollProps}
      testID="RegisterContact"
    >
      <View style={styles.choices}>
        <ContactsField
          title={t('relationships.createRelationScreen.contactsPickerHeader')}
          ids={contactIds}
          onChange={setContactIds}
          most={placesLeft}
          contactType="Individual"
          testID="RegisterContact.contacts"
        />
        <CriteriaChips
          title={t('events.register.participantRole')}
          options={roles.options}
          chosen={roles.chosen}
          onChange={roles.askToRemove}
          onAdd={() =>
            void NavigationService.showModal('events.RolesSelect', {
              passProps: {
                participantRolesFromRegister: roles.chosen,
                onRolesChoose: roles.choose,
                onRolesClear: () => roles.choose([]),
              },
            })
          }
          addLabel={t('events.register.participantRole')}
          addTestID="RegisterContact.addRole"
          isChipPressable
        />
      </View>
    </RegistrationForm>
  );
}

/** The event's default role, until the user chooses others. */
const useRoles = (usual: Id = '') => {
  const known = useAppSelector(({events}) => events.participantRolesByValue);
  const [own, setOwn] = useState<string[]>();
  const chosen = own ?? (Object.hasOwn(known, usual) ? [String(usual)] : []);
  return {
    chosen,
    options: Object.values(known).map(({value, label}) => ({id: value, title: label})),
    choose: setOwn,
    askToRemove: (left: Id[]) =>
      dialogs.alert(t('events.register.removeRole'), undefined, [
        {text: t('common.cancel'), style: 'cancel'},
        {text: t('common.ok'), style: 'destructive', onPress: () => setOwn(left.map(String))},
      ]),
  };
};

const styles = StyleSheet.create({choices: {paddingHorizontal: 16}});
