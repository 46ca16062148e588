import {useState} from 'react';
import {useDispatch, useStore} from 'react-redux';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useUnsavedInput} from '#/core/navigation/unsavedInput';
import {usePermission} from '#/core/store/permissions';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/useAppSelector';
import {showFailure, useOwnRequest} from '#/core/store/useOwnRequest';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {isSet, type Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {useContactFields} from '#/modules/contacts/useContactFields';
import {keyboard} from '#/platform/keyboard';
import {useFormProblem} from '#/ui-kit/form/useFormProblem';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {FullScreenActivityIndicator} from '#/ui-kit/status/FullScreenActivityIndicator';

import {Actions, type Registration} from '../actions';
import {EventRegisterSuccess} from '../components/EventRegisterSuccess';
import {RegistrantFields} from '../components/RegistrantFields';
import {RegistrationForm} from '../components/RegistrationForm';
import {useOwnRegistration} from '../components/useOwnRegistration';
import {usePriceChoice} from '../components/usePriceChoice';
import {feeDataOf, priceSetMapOf} from '../prices';
import {cleanRegistrant, findRegistrantProblem, type RegistrantField} from '../registrant';
import {AlreadyRegistered, refusalText} from '../registrationErrors';
import {Selectors} from '../slice';

type EventRegistrationProps = ScreenProps & {eventId: Id};

/** Registers the user, or a visitor by name and email address, directly or through the site's payment page. */
export default function EventRegistration({componentId, eventId}: EventRegistrationProps) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const userId = useAppSelector(({auth}) => auth.userId);
  const event = useAppSelector(Selectors.event(eventId));
  const hasPaymentPage = useAppSelector(Selectors.hasPaymentPage(eventId));
  const isLoggedIn = isSet(userId);
  const mayEdit = usePermission('contact.edit.my') || !isLoggedIn;
  const {registrant, profile, isUnknown, change, toSend} = useRegistrant(userId);
  const prices = usePriceChoice(eventId, {hasDefaults: true});
  const {scrollProps, scrollToTop} = useFormScroll();
  const {isRunning, run} = useOwnRequest();
  const [outcome, setOutcome] = useState<{warning?: string}>();
  // Users who leave the payment page early may have paid all the same. A running request reports its own result.
  const hasPlace = useOwnRegistration(event)?.standing === 'confirmed';
  const result = outcome ?? (hasPlace && !isRunning ? {} : undefined);
  useUnsavedInput(profile.isChanged && !result);

  const openPayment = () => {
    const {auth, events} = store.getState();
    void NavigationService.pushScreen(componentId, 'events.WebPayments', {
      passProps: {
        eventId,
        uri: auth.domain + events.registrationLink,
        title: shorten(event?.title),
        onPaid: () => setOutcome({}),
        onLeave: (from) => {
          dispatch(Actions.fetchOneRequest(eventId));
          if (from === 'elsewhere') void NavigationService.popScreen(componentId);
        },
      },
      isAutomatic: true,
    });
  };

  const send = (person: Registration) => {
    const follow = (request: TrackedAction, onSuccess: () => void) =>
      run(request, onSuccess, {
        onFailure: (error) => {
          if (!(error instanceof AlreadyRegistered)) return showFailure(error);
          // A visitor may be registered by this very request, which is resent when the connection breaks.
          setOutcome({
            warning: isLoggedIn ? refusalText(error.count) : t('events.register.error.alreadyRegisteredEmail'),
          });
        },
      });
    if (hasPaymentPage) {
      const priceSet = priceSetMapOf(prices.fields, prices.selection);
      const payer = isLoggedIn ? {contactId: userId} : person;
      follow(Actions.paidRegistrationRequest({...payer, eventId: Number(eventId), priceSet}), openPayment);
    } else {
      const role = event?.default_role_id ? [event.default_role_id] : undefined;
      const fees = feeDataOf(prices.selection);
      follow(Actions.registrationRequest(eventId, toSend(person), fees, role), () => setOutcome({}));
    }
  };

  const {problem, check} = useFormProblem((): {message: string; field?: RegistrantField} | undefined => {
    // Fields that the user can't edit aren't sent.
    const person = cleanRegistrant(registrant);
    const wrong = mayEdit ? findRegistrantProblem(person, toSend(person)) : undefined;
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
      eventId={eventId}
      prices={prices}
      pickerLabel={t('events.register.priceSets.select')}
      problem={problem?.message}
      requests={[profile]}
      isBusy={isRunning}
      onSubmit={submit}
      scrollProps={scrollProps}
      testID="EventRegistration"
    >
      <RegistrantFields
        registrant={registrant}
        errorField={problem?.field}
        editable={mayEdit}
        onChange={(name, value) => change({[name]: value})}
      />
    </RegistrationForm>
  );
}

const CONTACT_FIELDS = {firstName: 'first_name', secondName: 'last_name', email: 'email'} as const;
const FIELDS = Object.keys(CONTACT_FIELDS) as RegistrantField[];

/** The registrant's data: what the site knows of the user, with their changes. */
const useRegistrant = (userId: Id) => {
  const contactId = isSet(userId) ? userId : undefined;
  const fields = useContactFields({contactId, read: () => ContactsActions.fetchUserData(userId)});
  const {contact, profile, value, valueToSend} = fields;
  const registrant: Registration = {
    firstName: value('first_name'),
    secondName: value('last_name'),
    email: value('email'),
  };
  return {
    registrant,
    profile,
    isUnknown: profile.isFetching && !contact,
    change: (part: Partial<Registration>) => {
      for (const name of FIELDS) {
        const text = part[name];
        if (text !== undefined && text !== registrant[name]) fields.change(CONTACT_FIELDS[name], text);
      }
    },
    /** Only the changed fields, as they are written to the user's record: somebody else may have changed the others. */
    toSend: (person: Registration): Partial<Registration> => {
      const changed = FIELDS.filter((name) => valueToSend(CONTACT_FIELDS[name]) !== undefined);
      return Object.fromEntries(changed.map((name) => [name, person[name]]));
    },
  };
};

const MAX_TITLE_LENGTH = 30;

/** iOS shortens long titles automatically. */
const shorten = (title = '') =>
  DeviceMetrics.isAndroid && title.length > MAX_TITLE_LENGTH ? `${title.slice(0, MAX_TITLE_LENGTH)}...` : title;
