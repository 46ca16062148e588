import {FlatList} from 'react-native';

import {t} from '#/core/i18n/t';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {FullScreenActivityIndicator} from '#/ui-kit/status/FullScreenActivityIndicator';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

import {ArticleRow} from './ArticleRow';
import {useArticles} from './useArticles';

type ArticleListProps = {address: string; onRetry: () => void};

/** The articles of one feed, or a message if it can't be read. */
export const ArticleList = ({address, onRetry}: ArticleListProps) => {
  const state = useArticles(address);

  if (state.status === 'loading') {
    return (
      <Container>
        <FullScreenActivityIndicator active />
      </Container>
    );
  }
  if (state.status === 'unusable') return <WrongSource />;
  if (state.status === 'unreachable') {
    return (
      <>
        <NetworkActivityBar onConnectionAvailable={onRetry} />
        <EmptyScreenState svg="error" onRetryPress={onRetry} />
      </>
    );
  }
  const {articles} = state;
  if (!articles.length) return <EmptyScreenState svg="searchEmpty" title={t('news.emptyScreen.title')} />;
  return (
    <Container safeArea>
      <FlatList
        data={articles}
        // A feed's ids and links aren't always unique, and the order of this list never changes.
        keyExtractor={(_, index) => String(index)}
        renderItem={({item, index}) => <ArticleRow article={item} isFirst={index === 0} />}
        testID="news.list"
      />
    </Container>
  );
};

export const WrongSource = () => <EmptyScreenState svg="error" title={t('news.emptyScreen.error')} />;
