import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {QuilApiError} from '#/core/api/RestApi';
import {siteMessage} from '#/core/api/siteMessage';
import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {capitalize} from '#/core/utils/StringUtils';
import {Text} from '#/ui-kit/Text';

import {CHECK_IN_REFUSALS} from '../api';

const PLACE = '$$name$$';

/** Returns why a check-in, or its undo, has failed. The text may still have a placeholder for the name. */
export const doorFailure = (error: unknown): string => {
  const code = error instanceof QuilApiError && CHECK_IN_REFUSALS.find((known) => known === error.code);
  return code ? t(`events.qrCode.errors.${code}`) : siteMessage(error);
};

/** Whether the ticket was used before. The helper has to see this, even though the person is checked in. */
export const isShownTwice = (error: unknown): boolean =>
  error instanceof QuilApiError && error.code === 'error_same_status';

/** Fills in the name in a message, or "the participant" if there is none. */
export const withName = (message: string, name?: string): string => {
  const somebody = t('events.qrCode.defaultParticipantName');
  return message.replace(PLACE, () => name || (message.startsWith(PLACE) ? capitalize(somebody) : somebody));
};

/** The same with the name in bold. If the message has no place for the name, it comes first. */
export const withBoldName = (message: string, name?: string): ReactNode => {
  if (!name) return withName(message);
  const [before, after] = message.includes(PLACE) ? message.split(PLACE) : ['', `: ${message}`];
  return (
    <>
      {before}
      <Text style={styles.name}>{name}</Text>
      {after}
    </>
  );
};

const styles = StyleSheet.create({name: {fontSize: 15, fontFamily: AppConfig.fonts.semiBold}});
