import {useEffect, useRef, useState} from 'react';
import {useDispatch, useStore} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useScreenAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useMay} from '#/core/store/rights';
import type {RootState} from '#/core/store/RootState';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {isSet, type Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {useContactFields} from '#/modules/contacts/useContactFields';
import {dialogs} from '#/platform/dialogs';
import {keyboard} from '#/platform/keyboard';
import {useComplaint} from '#/ui-kit/form/useComplaint';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';
import {useChoices} from '#/ui-kit/useChoices';

import {Actions, type Registration} from '../actions';
import {EventRegisterSuccess} from '../components/EventRegisterSuccess';
import {RegistrantFields} from '../components/RegistrantFields';
import {RegistrationForm} from '../components/RegistrationForm';
import {usePriceChoice} from '../components/usePriceChoice';
import {useRegisteredOn} from '../components/useRegisteredOn';
import {feeDataOf, priceSetMapOf} from '../prices';
import {cleanRegistrant, findRegistrantProblem, type RegistrantField} from '../registrant';
import {AlreadyRegistered, refusalText, whyNotRegistered} from '../registrationErrors';
import {isConfirmed, ownRegistrationOf} from '../registrationState';
import {Selectors} from '../slice';

type EventRegistrationProps = ScreenProps & {eventId: Id};

/** Registers the user, or a visitor by name and address: at once, or by way of the site's payment page. */
export default function EventRegistration({componentId, eventId}: EventRegistrationProps) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const userId = useAppSelector(({auth}) => auth.userId);
  const event = useAppSelector(Selectors.event(eventId));
  const isLoggedIn = isSet(userId);
  const mayEdit = useMay('contact.edit.my') || !isLoggedIn;
  const {registrant, profile, isUnknown, change, toSend} = useRegistrant(userId);
  const prices = usePriceChoice(eventId, {hasDefaults: true});
  const {scrollProps, scrollToTop} = useFormScroll();
  const {isRunning, run} = useOwnRequest();
  const [outcome, setOutcome] = useState<{warning?: string}>();

  const reading = useChoices(Actions.fetchOneRequest(eventId));

  const tellFailure = (error: unknown, isLeft: boolean) => {
    if (error instanceof AlreadyRegistered && !isLeft) setOutcome({warning: refusalText(error.count)});
    else dialogs.alert((isLeft && event?.title) || t('common.error'), whyNotRegistered(error));
  };

  // Who goes back before the site has thanked may have paid all the same.
  const [mayHavePaid, setMayHavePaid] = useState(false);
  const isRegistered = useRegisteredOn(event) !== undefined;
  const onThisPhone = useAppSelector(Selectors.publicRegistration(eventId));
  const hasPlace = isConfirmed(
    isLoggedIn ? ownRegistrationOf(event, userId)?.participant_status_id : onThisPhone?.statusId,
  );
  const result = outcome ?? (mayHavePaid && hasPlace ? {} : undefined);
  // It waits for the money: the event's page and the ticket say so.
  const isUnpaid = mayHavePaid && isRegistered && !hasPlace;
  useEffect(() => {
    if (isUnpaid) void NavigationService.popScreen(componentId);
  }, [isUnpaid, componentId]);
  useUnsavedInput(profile.isChanged && !isRunning && !result);
  const isPaying = useRef(false);
  useScreenAppear(componentId, () => {
    if (!isPaying.current) return;
    isPaying.current = false;
    setMayHavePaid(true);
    dispatch(Actions.fetchOneRequest(eventId));
  });
  const openPayment = () => {
    const {auth, events} = store.getState();
    isPaying.current = true;
    void NavigationService.pushScreen(componentId, 'events.WebPayments', {
      passProps: {
        eventId,
        uri: auth.domain + events.registrationLink,
        title: shorten(event?.title),
        // Told to this form alone: another event may be paid for in another tab.
        onPaid: () => setOutcome({}),
        onLeftElsewhere: () => void NavigationService.popScreen(componentId),
      },
      isAnswer: true,
    });
  };

  const send = (person: Registration) => {
    if (prices.fields.length && takesPayments(store.getState())) {
      const priceSet = priceSetMapOf(prices.fields, prices.selection);
      const payer = isLoggedIn ? {contactId: userId} : person;
      run(Actions.paidRegistrationRequest({...payer, eventId: Number(eventId), priceSet}), (status, error, isLeft) => {
        if (status === 'success') openPayment();
        if (status === 'failed') tellFailure(error, isLeft);
      });
      return;
    }
    const role = event?.default_role_id ? [event.default_role_id] : undefined;
    const request = Actions.registrationRequest(eventId, toSend(person), feeDataOf(prices.selection), role);
    run(request, (status, error, isLeft) => {
      if (status === 'success') setOutcome({});
      if (status === 'failed') tellFailure(error, isLeft);
    });
  };

  const {problem, check} = useComplaint((): {message: string; field?: RegistrantField} | undefined => {
    // What the user can't change isn't sent.
    const wrong = mayEdit ? findRegistrantProblem(cleanRegistrant(registrant)) : undefined;
    return wrong ? {...wrong, message: t(wrong.message)} : prices.problem;
  });
  const submit = () => {
    keyboard.dismiss();
    const person = cleanRegistrant(registrant);
    change(person);
    if (check()) scrollToTop();
    else send(person);
  };

  if (result) {
    return (
      <EventRegisterSuccess
        screenTitle={t('events.register.success.selfRegisterTitle')}
        showSuccessTitle={!result.warning}
        eventTitle={event?.title}
        warningTitle={result.warning}
        backLinkTitle={t('events.register.success.backToEventLink')}
        componentId={componentId}
      />
    );
  }
  if (isUnknown) return <FullScreenActivityIndicator active />;
  return (
    <RegistrationForm
      event={event}
      prices={prices}
      pickerLabel={t('events.register.priceSets.select')}
      problem={problem?.message}
      readings={[reading, profile]}
      isBusy={isRunning}
      // Whether the payment has led to a registration is being asked.
      isHeld={mayHavePaid && reading.isReading}
      onSubmit={submit}
      scrollProps={scrollProps}
      testID="EventRegistration"
    >
      <RegistrantFields
        registrant={registrant}
        faulty={problem?.field}
        editable={mayEdit}
        onChange={(name, value) => change({[name]: value})}
      />
    </RegistrationForm>
  );
}

const CONTACT_FIELDS = {firstName: 'first_name', secondName: 'last_name', email: 'email'} as const;
const FIELDS = Object.keys(CONTACT_FIELDS) as RegistrantField[];

/** Who registers: what the site knows of the user, until they type something else. */
const useRegistrant = (userId: Id) => {
  const contactId = isSet(userId) ? userId : undefined;
  const fields = useContactFields({contactId, read: () => ContactsActions.fetchUserData(userId)});
  const {contact, profile, value, isKnown} = fields;
  const registrant: Registration = {
    firstName: value('first_name'),
    secondName: value('last_name'),
    email: value('email'),
  };
  return {
    registrant,
    profile,
    isUnknown: profile.isReading && !contact,
    change: (part: Partial<Registration>) => {
      for (const name of FIELDS) {
        const text = part[name];
        if (text !== undefined && text !== registrant[name]) fields.change(CONTACT_FIELDS[name], text);
      }
    },
    /** What may be written into the user's record. */
    toSend: (person: Registration): Partial<Registration> =>
      Object.fromEntries(FIELDS.filter((name) => isKnown(CONTACT_FIELDS[name])).map((name) => [name, person[name]])),
  };
};

/** Older extensions have no payment page. The site's own app compares the texts, and so "10.0" is an older one. */
const takesPayments = ({global}: RootState) => String(global.system.ext_version ?? '') >= '5.0';

const LONGEST_TITLE = 30;

/** An iPhone's bar shortens a title by itself. */
const shorten = (title = '') =>
  DeviceMetrics.isAndroid && title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title;
