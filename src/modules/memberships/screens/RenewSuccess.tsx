import {t} from '#/core/i18n/t';
import {ThanksPage} from '#/ui-kit/pages/ThanksPage';

/** Replaces the site's page once the renewal is paid. */
export default function RenewSuccess({onPressBack}: {onPressBack: () => void}) {
  return (
    <ThanksPage
      title={t('memberships.renewScreen.thankYou.title')}
      text={t('memberships.renewScreen.thankYou.info')}
      linkTitle={t('memberships.renewScreen.thankYou.back')}
      onLinkPress={onPressBack}
      testID="RenewSuccess"
    />
  );
}
