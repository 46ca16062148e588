import {isAbsolute} from '#/core/api/http';
import {t} from '#/core/i18n/t';
import {WebPage} from '#/platform/webView';
import {Container} from '#/ui-kit/Container';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

/** The web page of the organisation's workplace service. */
export default function WebWorkplace({uri = ''}: {uri?: string}) {
  return (
    <Container safeArea>
      <NetworkActivityBar />
      {isAbsolute(uri) && <WebPage title={t('more.screenMore.workplaceByFacebook')} source={{uri}} allowScripts />}
    </Container>
  );
}
