import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Button} from '#/ui-kit/buttons/Button';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {FormPage} from '#/ui-kit/form/FormPage';
import type {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import type {FetchState} from '#/ui-kit/status/FetchStatus';
import {useFetchState} from '#/ui-kit/status/useFetchState';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import {PriceSetFields, TotalRow} from './PriceSetFields';
import type {PriceChoice} from './usePriceChoice';

type RegistrationFormProps = {
  eventId: Id;
  /** The fields for the people to be registered. */
  children: ReactNode;
  prices: PriceChoice;
  pickerLabel: string;
  /** Why the form can't be sent. */
  problem?: string;
  /** Other requests that the form depends on, besides the event and its prices. */
  requests: FetchState[];
  isBusy: boolean;
  onSubmit: () => void;
  scrollProps: ReturnType<typeof useFormScroll>['scrollProps'];
  /** Also the prefix of the message's and the button's test ids. */
  testID: string;
};

/** A form for registering people for an event, with its fees and the total price. */
export const RegistrationForm = (props: RegistrationFormProps) => {
  const {eventId, children, prices, pickerLabel, problem = '', isBusy, testID} = props;
  const event = useAppSelector(Selectors.event(eventId));
  // Fetched by the event's page, and again after leaving a payment page: until it is known whether the payment has led
  // to a registration, no second one may be sent.
  const request = useFetchState(Actions.fetchOneRequest(eventId));
  return (
    <FormPage
      scrollProps={props.scrollProps}
      isBusy={isBusy}
      requests={[request, prices.request, ...props.requests]}
      style={styles.form}
      testID={testID}
      footer={
        <>
          <ListItemSeparator kind="long" />
          <TotalRow prices={prices} currencySymbol={event?.currency_symbol} />
          <Button
            primary
            title={t('events.register.button')}
            onPress={props.onSubmit}
            disabled={!prices.areKnown || request.isFetching || request.hasFailed}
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
  );
};

const styles = StyleSheet.create({
  form: {paddingBottom: 16},
  gap: {height: 16},
  button: {margin: 16, marginTop: 8},
});
