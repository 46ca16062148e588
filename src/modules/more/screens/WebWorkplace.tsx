import {isAbsolute} from '#/core/api/http';
import {t} from '#/core/i18n/t';
import {useModalBackButton} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {WebPage} from '#/platform/webView';
import {Container} from '#/ui-kit/Container';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

type WebWorkplaceProps = ScreenProps & {uri?: string};

/** The web page of the organisation's workplace service. */
export default function WebWorkplace({uri = '', ...props}: WebWorkplaceProps) {
  useModalBackButton(props);
  return (
    <Container safeArea>
      <NetworkActivityBar />
      {isAbsolute(uri) && <WebPage title={t('more.screenMore.workplaceByFacebook')} source={{uri}} allowScripts />}
    </Container>
  );
}
