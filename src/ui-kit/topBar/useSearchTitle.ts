import {useLayoutEffect, useState} from 'react';

import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';

/** Adds a search field to the page's top bar. Returns the typed text, trimmed and in lower case. */
export const useSearchTitle = (componentId: PageId, placeholder: string): string => {
  const [text, setText] = useState('');
  useLayoutEffect(() => {
    const passProps = {placeholder, onChangeText: (typed: string) => setText(typed.trim().toLowerCase())};
    NavigationService.mergeComponentOptions(componentId, {
      topBar: {title: {component: {name: 'fernhop.SearchTitle', alignment: 'fill', passProps}}},
    });
  }, [componentId, placeholder]);
  return text;
};
