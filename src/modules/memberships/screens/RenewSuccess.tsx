import {t} from '#/core/i18n/t';
import {ThankYou} from '#/ui-kit/ThankYou';

/** Stands in place of the site's page once the renewal is paid. */
export default function RenewSuccess({onPressBack}: {onPressBack: () => void}) {
  return (
    <ThankYou
      title={t('memberships.renewScreen.thankYou.title')}
      info={t('memberships.renewScreen.thankYou.info')}
      back={t('memberships.renewScreen.thankYou.back')}
      onPressBack={onPressBack}
      testID="RenewSuccess"
    />
  );
}
