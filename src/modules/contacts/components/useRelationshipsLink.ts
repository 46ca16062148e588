import {useEffect, useEffectEvent} from 'react';

import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {DeepLinks, type DeepLinkHandler} from '#/core/services/DeepLinks';
import type {Id} from '#/core/utils/values';

/** A notification of the kind `wanted` leads to somebody's relationships; `whose` tells from its record's id. */
export const useRelationshipsLink = (
  componentId: PageId,
  wanted: string,
  whose: (payload?: Id) => Id | undefined,
): void => {
  const open = useEffectEvent(async (payload?: Id) => {
    const passProps = {contactId: whose(payload)};
    await NavigationService.popAllToCurrentTabScreen(componentId);
    NavigationService.changeTabByMatchingKey('contacts');
    await NavigationService.pushScreen(componentId, 'relationships.Relationships', {passProps});
  });
  useEffect(() => {
    const onLink: DeepLinkHandler = ({link, payload}) => {
      if (link !== wanted) return false;
      void open(payload);
    };
    DeepLinks.addListener('deep-link', onLink);
    return () => DeepLinks.removeListener('deep-link', onLink);
  }, [wanted]);
};
