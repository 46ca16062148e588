import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {BorderButton} from '#/ui-kit/buttons/BorderButton';
import {Button} from '#/ui-kit/buttons/Button';
import {useClock} from '#/ui-kit/dates/useToday';
import {Text} from '#/ui-kit/Text';

import {useMayRegister} from '../permissions';
import {isFull, isOpenForRegistration} from '../registrationState';
import {Selectors} from '../slice';
import type {Event} from '../types';
import {useOwnRegistration, type OwnRegistrationState} from './useOwnRegistration';

type RegisterRowProps = {event: Event; componentId: PageId};

/**
 * Says that the user is registered or that the event is full, or offers to register, which stays possible until they
 * have paid. The button is disabled while the event isn't up to date: they may have registered meanwhile.
 */
export const RegisterRow = ({event, componentId, isKnown}: RegisterRowProps & {isKnown: boolean}) => {
  const mayRegister = useMayRegister();
  const registration = useOwnRegistration(event);
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  const hasPaymentPage = useAppSelector(Selectors.hasPaymentPage(event.id));
  const isOpen = useClock(() => isSet(event.is_allow_mobile_registration) && isOpenForRegistration(event));
  if (!mayRegister) return null;
  // Reserves the space until a user's event was fetched by itself: only then it is known whether they take part.
  if (isLoggedIn && !event['api.Participant.get']) return isOpen ? <View style={styles.place} /> : null;
  const isWanted = registration ? registration.standing === 'unpaid' && hasPaymentPage : !isFull(event);
  const note = registration ? textOf(registration) : isFull(event) && event.event_full_text;
  return (
    <>
      {note ? (
        <View style={styles.place}>
          <Text style={styles.note}>{note}</Text>
        </View>
      ) : null}
      {isOpen && isWanted && (
        <BorderButton
          title={event.registration_link_text || t('events.register.register')}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'events.EventRegistration', {passProps: {eventId: event.id}})
          }
          disabled={!isKnown}
          style={styles.button}
          testID="EventDetails.registerButton"
        />
      )}
    </>
  );
};

const textOf = ({date, standing, status}: OwnRegistrationState) => {
  const hasPlace = standing === 'confirmed';
  const success = hasPlace && t('events.register.success.selfRegisterTitle');
  return [date ? `${t('events.details.signedUp')} ${date}.` : success, !hasPlace && status].filter(Boolean).join('\n');
};

/** A button for registering other people. Only shown if the configuration has a row for it. */
export const RegisterContactRow = ({event, componentId}: RegisterRowProps) => {
  const isOpen = useClock(() => isOpenForRegistration(event));
  return event.registration_end_date && isOpen ? (
    <Button
      primary
      title={t('events.register.contactRegister')}
      onPress={() =>
        void NavigationService.pushScreen(componentId, 'events.RegisterContact', {passProps: {eventId: event.id}})
      }
      style={styles.button}
    />
  ) : null;
};

const styles = StyleSheet.create({
  button: {marginHorizontal: 16, marginVertical: 12, minHeight: 48, justifyContent: 'center'},
  /** As high as the button with its margins. */
  place: {minHeight: 72, justifyContent: 'center', paddingHorizontal: 16},
  note: {textAlign: 'center', color: AppConfig.colors.textFieldLabel},
});
