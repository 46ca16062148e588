import {useEffect, useEffectEvent, useRef} from 'react';

import {dropFrameSteps} from '../backKey/index.web';
import type {WebViewProps} from './types';

type Page = {url?: string; title?: string; html?: string};

const isSameOrigin = (url: string) => new URL(url, location.href).origin === location.origin;

const getSandbox = (source: WebViewProps['source'], allowScripts: boolean) => {
  const permissions = ['allow-popups'];
  // No forms on pages that a text links to, since users can't see whose page it is.
  if ('uri' in source) permissions.push('allow-forms');
  if (allowScripts) permissions.push('allow-scripts');
  // A page from the app's own address that may run scripts and keep its origin could access the app.
  if (allowScripts && 'uri' in source && !isSameOrigin(source.uri)) permissions.push('allow-same-origin');
  return permissions.join(' ');
};

/** A web page inside a screen, filling its container. */
export const WebPage = (props: WebViewProps) => {
  const {source, allowScripts = false, title = '', testID} = props;
  const frameRef = useRef<HTMLIFrameElement>(null);
  const address = 'uri' in source ? source.uri : 'about:blank';

  const loadedText = useRef('');
  const onLoad = () => {
    // Without a connection, browsers show their own error page and report no failure.
    if ('uri' in source && !navigator.onLine) return props.onError?.();
    props.onLoadEnd?.();
    if ('uri' in source) return;
    // The same text is only loaded once, so this is a page that one of its links led to. Its address is unknown.
    if (loadedText.current === source.html) props.onNavigate?.('https://');
    loadedText.current = source.html;
  };

  const reportStart = useEffectEvent(() => {
    props.onNavigate?.(address);
    // Firefox never reports a page that it starts loading without a connection, neither as loaded nor as failed.
    if ('uri' in source && !navigator.onLine) props.onError?.();
  });
  const onMessage = useEffectEvent(({source: sender, data}: MessageEvent<{fernhopPage?: Page} | null>) => {
    const page = data?.fernhopPage;
    if (!page || sender !== frameRef.current?.contentWindow) return;
    if (page.url) props.onNavigate?.(page.url);
    if (allowScripts) props.onContent?.({title: page.title ?? '', html: page.html ?? ''});
  });

  useEffect(() => reportStart(), [address]);
  useEffect(() => () => void dropFrameSteps(), []);
  useEffect(() => {
    const listener = (event: MessageEvent) => onMessage(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      // A new frame per page: navigating the old one would add a history entry, which takes the next press of Back.
      key={'uri' in source ? source.uri : source.html}
      ref={frameRef}
      title={title}
      data-testid={testID}
      sandbox={getSandbox(source, allowScripts)}
      {...('uri' in source ? {src: source.uri} : {srcDoc: source.html})}
      onLoad={onLoad}
      onError={props.onError}
      style={frameStyle}
    />
  );
};

const frameStyle = {flex: 1, width: '100%', height: '100%', border: 0} as const;
