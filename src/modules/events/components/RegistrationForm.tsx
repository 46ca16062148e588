import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Button} from '#/ui-kit/Button';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {FormPage} from '#/ui-kit/form/FormPage';
import type {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {ListItemSeparator} from '#/ui-kit/ListItemSeparator';
import {ReadingState, type Reading} from '#/ui-kit/ReadingState';
import {TitleRow} from '#/ui-kit/TitleRow';
import {useReading} from '#/ui-kit/useReading';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import {PriceSetFields, TotalRow} from './PriceSetFields';
import type {PriceChoice} from './usePriceChoice';

type RegistrationFormProps = {
  eventId: Id;
  /** Who registers. */
  children: ReactNode;
  prices: PriceChoice;
  pickerLabel: string;
  /** What keeps the form from being sent. */
  problem?: string;
  /** What the form needs from the site besides the event and its prices. */
  readings: Reading[];
  isBusy: boolean;
  onSubmit: () => void;
  scrollProps: ReturnType<typeof useFormScroll>['scrollProps'];
  /** Also begins the names of the message and the button. */
  testID: string;
};

/** Registers somebody for an event: who it is, what they choose of its fees, and what that costs. */
export const RegistrationForm = (props: RegistrationFormProps) => {
  const {eventId, children, prices, pickerLabel, problem = '', isBusy, testID} = props;
  const event = useAppSelector(Selectors.event(eventId));
  // The event's page has read it. It is read again when a payment page was left: until the site has told whether the payment
  // has led to a registration, nobody may send a second one.
  const reading = useReading(Actions.fetchOneRequest(eventId));
  return (
    <View style={styles.page} testID={testID}>
      <ReadingState readings={[reading, prices.reading, ...props.readings]} testID={`${testID}.retry`} />
      <FormPage
        scrollProps={props.scrollProps}
        isBusy={isBusy}
        style={styles.form}
        footer={
          <>
            <ListItemSeparator kind="long" />
            <TotalRow prices={prices} currencySymbol={event?.currency_symbol} />
            <Button
              primary
              title={t('events.register.button')}
              onPress={props.onSubmit}
              disabled={!prices.areKnown || reading.isReading || reading.hasFailed}
              style={styles.button}
              testID={`${testID}.registerButton`}
            />
          </>
        }
      >
        <TitleRow startDate={event?.start_date} title={event?.title} />
        <ErrorLine message={problem} testID={`${testID}.error`} />
        {children}
        <View style={styles.gap} />
        <PriceSetFields
          prices={prices}
          pickerLabel={pickerLabel}
          missing={problem === prices.problem?.message ? prices.problem.missing : []}
        />
      </FormPage>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1},
  form: {paddingBottom: 16},
  gap: {height: 16},
  button: {margin: 16, marginTop: 8},
});
