import {useState} from 'react';
import {useSelector} from 'react-redux';

import {Selectors as Auth} from '#/core/modules/auth';
import {leaveButton, useHardwareBack, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps, TopBarButton} from '#/core/navigation/types';
import type {RootState} from '#/core/store/RootState';
import {publicTabButtons} from '#/ui-kit/topBar/publicTabButtons';

import {isFeedAddress} from '../api';
import {ArticleList, WrongSource} from '../components/ArticleList';

type NewsProps = ScreenProps & {
  /** In place of the site's name. */
  title?: string;
};

/** The site's news: a tab for visitors, and for users a page of the menus. */
const News = ({title, ...page}: NewsProps) => {
  const {componentId} = page;
  const isLoggedIn = useSelector(Auth.isLoggedIn);
  const siteName = useSelector(({auth}: RootState) => auth.siteName);
  const address = useSelector(({global}: RootState) =>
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
};

const burger: TopBarButton = {id: 'cases-burger', testID: 'cases.burger-button', component: 'fernhop.DrawerToggle'};

/** Buttons of its own take the place of the arrow that a pushed page has, so that is one of them. */
const userButtons = (page: ScreenProps): TopBarButton[] => {
  const leave = {...leaveButton(page), testID: 'back'};
  if (page.isModal) return [leave];
  return page.isPushed ? [leave, burger] : [burger];
};

/** A component, because users keep the phone's own way back, the swipe included. */
const BackToLogin = ({componentId}: {componentId: PageId}) => {
  useHardwareBack(componentId, () => {
    void NavigationService.switchToScreen('auth.Login');
    return true;
  });
  return null;
};

export default News;
