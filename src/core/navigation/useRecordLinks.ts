import {useEffect, useEffectEvent} from 'react';

import {DeepLinks, type DeepLinkHandler} from '#/core/services/DeepLinks';
import type {Id} from '#/core/utils/values';

import {engine} from './engine';
import {NavigationService} from './NavigationService';
import type {PageId} from './types';

/** Opens the record's page from the tab's first page; `isAnswer` belongs among its options. `tab` where the tab is all. */
type Road = ((id: Id | undefined) => unknown) | 'tab';

/**
 * A tapped message leads to its record, as long as the page stands as a tab's first one: elsewhere it would close itself on
 * the way. `roads` tells the way for each kind of record:
 *
 *   useRecordLinks(componentId, {
 *     Case: (caseId) => NavigationService.pushScreen(componentId, 'cases.CaseDetails', {passProps: {caseId}, isAnswer: true}),
 *   });
 */
export const useRecordLinks = (componentId: PageId, roads: Record<string, Road>): void => {
  const follow = useEffectEvent((kind: string, id: Id | undefined) => {
    const page = engine.getPage(componentId);
    if (!page || page.props.isModal || page.props.isPushed || !Object.hasOwn(roads, kind)) return false;
    const open = roads[kind];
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
