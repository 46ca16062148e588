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

/** Why somebody isn't checked in, or why that wasn't taken back. A name may still have to be filled in. */
export const doorFailure = (error: unknown): string => {
  const code = error instanceof QuilApiError && CHECK_IN_REFUSALS.find((known) => known === error.code);
  return code ? t(`events.qrCode.errors.${code}`) : siteMessage(error);
};

/** Whoever has a ticket that was shown before is there, and still has to hear of it. */
export const isShownTwice = (error: unknown): boolean =>
  error instanceof QuilApiError && error.code === 'error_same_status';

/** Fills in whom a message is about; without a name "the participant" stands for them. */
export const withName = (message: string, name?: string): string => {
  const somebody = t('events.qrCode.defaultParticipantName');
  return message.replace(PLACE, () => name || (message.startsWith(PLACE) ? capitalize(somebody) : somebody));
};

/** The same with a name that catches the eye. It stands in front of a message that has no place for it. */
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
