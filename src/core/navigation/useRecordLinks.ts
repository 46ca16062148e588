import {useEffect, useEffectEvent} from 'react';

import {DeepLinks, type DeepLinkHandler} from '#/core/services/DeepLinks';
import type {Id} from '#/core/utils/values';

import {engine} from './engine';
import {NavigationService} from './NavigationService';
import type {PageId} from './types';

/** Opens the record's page from the tab's first page, with the option `isAutomatic`. `tab` only selects the tab. */
type Route = ((id: Id | undefined) => unknown) | 'tab';

/**
 * Opens the record of a tapped notification. This only works on the first page of a tab, as any other page would be
 * closed on the way. `routes` has a function for each kind of record:
 *
 *   useRecordLinks(componentId, {
 *     Case: (caseId) => NavigationService.pushScreen(componentId, 'cases.CaseDetails', {passProps: {caseId}, isAutomatic: true}),
 *   });
 */
export const useRecordLinks = (componentId: PageId, routes: Record<string, Route>): void => {
  const follow = useEffectEvent((kind: string, id: Id | undefined) => {
    const page = engine.getPage(componentId);
    if (!page || page.props.isModal || page.props.isPushed || !Object.hasOwn(routes, kind)) return false;
    const open = routes[kind];
    void (async () => {
      if (open !== 'tab' && !(await NavigationService.popAllToCurrentTabScreen(componentId))) return;
      NavigationService.changeTabByMatchingKey(page.screenId);
      if (open !== 'tab') await open(id);
    })();
    return true;
  });
  useEffect(() => {
    const onLink: DeepLinkHandler = ({link, payload}) => follow(link, payload);
    DeepLinks.addListener('deep-link', onLink);
    return () => DeepLinks.removeListener('deep-link', onLink);
  }, []);
};
