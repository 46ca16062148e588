import {useState} from 'react';

import {leaveButton, useHardwareBack, useTopBar} from '#/core/navigation/hooks';
import type {PageId, ScreenProps, TopBarButton} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Selectors as AuthSelectors} from '#/modules/auth';
import {goToLogin} from '#/ui-kit/topBar/goToLogin';
import {publicTabButtons} from '#/ui-kit/topBar/publicTabButtons';

import {isFeedAddress} from '../api';
import {ArticleList, WrongSource} from '../components/ArticleList';

type NewsProps = ScreenProps & {
  /** By default the site's name. */
  title?: string;
};

/** The site's news: a tab for visitors, and a page in the menus for users. */
export default function News({title, ...page}: NewsProps) {
  const {componentId} = page;
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  const siteName = useAppSelector(({auth}) => auth.siteName);
  const address = useAppSelector(({global}) =>
    (isLoggedIn ? (global.system.news_rss_feed_url ?? '') : global.publicNewsRssLink).trim(),
  );
  const [attempt, setAttempt] = useState(1);

  const buttons = isLoggedIn ? {leftButtons: userButtons(page)} : publicTabButtons('news');
  useTopBar(componentId, {title: title || siteName, ...buttons});

  return (
    <>
      {!isLoggedIn && <BackToLogin componentId={componentId} />}
      {isFeedAddress(address) ? (
        <ArticleList key={`${attempt} ${address}`} address={address} onRetry={() => setAttempt(attempt + 1)} />
      ) : (
        <WrongSource />
      )}
    </>
  );
}

const burger: TopBarButton = {id: 'cases-burger', testID: 'cases.burger-button', component: 'fernhop.DrawerToggle'};

/** Custom buttons replace the back arrow of a pushed page, so it has to be one of them. */
const userButtons = (page: ScreenProps): TopBarButton[] | undefined => {
  if (page.isModal) return undefined;
  return page.isPushed ? [leaveButton(page), burger] : [burger];
};

/** A component, so that it is only rendered for visitors. Users keep the phone's own back button and swipe. */
const BackToLogin = ({componentId}: {componentId: PageId}) => {
  useHardwareBack(componentId, () => {
    void goToLogin();
    return true;
  });
  return null;
};
