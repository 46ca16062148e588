import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {useAppSelector} from '#/core/store/useAppSelector';
import {WebPage} from '#/platform/webView';
import {Container} from '#/ui-kit/Container';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

import {Actions} from '../actions';

/** The site's own news page. After the user has followed a link, newer content no longer replaces the page. */
export default function News() {
  const dispatch = useDispatch();
  const news = useAppSelector(({more}) => more.newsData);
  const [leftPage, setLeftPage] = useState<string | null>(null);
  useFirstAppear(() => dispatch(Actions.fetchNewsRequest()));

  return (
    <Container safeArea>
      <NetworkActivityBar />
      <WebPage
        title={t('more.screenMore.news')}
        source={{html: leftPage ?? news}}
        onNavigate={(url) => {
          if (url.startsWith('http')) setLeftPage(news);
        }}
      />
    </Container>
  );
}
