import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {isSet} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {BorderButton} from '#/ui-kit/BorderButton';
import {Button} from '#/ui-kit/Button';
import {Text} from '#/ui-kit/Text';

import {registrationKey} from '../actions';
import {useMayRegister} from '../rights';
import {isFull, isOpenForRegistration} from '../registrationState';
import type {Event} from '../types';
import {useRegisteredOn} from './useRegisteredOn';

type RegisterRowProps = {event: Event; componentId: PageId};

/**
 * What the user can do about taking part: they do already, it is full, or here is the way to register. While the event is
 * read that can't be gone: they may have registered since. Nor while they are being registered by a form that they left.
 */
export const RegisterRow = ({event, componentId, isReading}: RegisterRowProps & {isReading: boolean}) => {
  const mayRegister = useMayRegister();
  const registeredOn = useRegisteredOn(event);
  const isRegistering = useRequestStatus(registrationKey(event.id)) === 'inprogress';
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  if (!mayRegister) return null;
  // As long as a user's event wasn't read by itself, nobody knows whether they take part.
  if (isLoggedIn && !event['api.Participant.get']) return null;
  if (registeredOn !== undefined) {
    return (
      <Note>
        {registeredOn
          ? `${t('events.details.signedUp')} ${registeredOn}.`
          : t('events.register.success.selfRegisterTitle')}
      </Note>
    );
  }
  if (isFull(event)) return <Note>{event.event_full_text}</Note>;
  if (!isSet(event.is_allow_mobile_registration) || !isOpenForRegistration(event)) return null;
  return (
    <BorderButton
      title={event.registration_link_text || t('events.register.register')}
      onPress={() =>
        void NavigationService.pushScreen(componentId, 'events.EventRegistration', {passProps: {eventId: event.id}})
      }
      disabled={isReading || isRegistering}
      style={styles.button}
      testID="EventDetails.registerButton"
    />
  );
};

/** The way to register others. It stands where the configuration names it. */
export const RegisterContactRow = ({event, componentId}: RegisterRowProps) =>
  event.registration_end_date && isOpenForRegistration(event) ? (
    <Button
      primary
      title={t('events.register.contactRegister')}
      onPress={() =>
        void NavigationService.pushScreen(componentId, 'events.RegisterContact', {passProps: {eventId: event.id}})
      }
      style={styles.button}
    />
  ) : null;

const Note = ({children}: {children?: string}) => (children ? <Text style={styles.note}>{children}</Text> : null);

const styles = StyleSheet.create({
  button: {marginHorizontal: 16, marginVertical: 12, minHeight: 48, justifyContent: 'center'},
  note: {marginHorizontal: 16, marginVertical: 12, textAlign: 'center', color: AppConfig.colors.textFieldLabel},
});
