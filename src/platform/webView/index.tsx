import {useMemo, useRef} from 'react';
import {Platform} from 'react-native';
import WebView, {type WebViewMessageEvent} from 'react-native-webview';

import {createTextGuard} from './createTextGuard';
import type {WebViewProps} from './types';

const REPORT_CONTENT = `
  window.ReactNativeWebView.postMessage(JSON.stringify({title: document.title, html: document.body.innerHTML}));
  true;
`;

/** Returns null for other messages, as the page may post its own. */
const readContent = (text: string) => {
  try {
    const {title, html} = JSON.parse(text);
    return typeof title === 'string' && typeof html === 'string' ? {title, html} : null;
  } catch {
    return null;
  }
};

/** A web page inside a screen, filling its container. */
export const WebPage = ({
  source,
  allowScripts = false,
  onNavigate,
  onContent,
  title,
  testID,
  ...events
}: WebViewProps) => {
  // Phones report each address twice: when its page begins to load and when it has loaded.
  const address = useRef('');
  const text = 'html' in source ? source.html : undefined;
  const guard = useMemo(() => (text === undefined ? undefined : createTextGuard()), [text]);
  return (
    <WebView
      {...events}
      {...(guard && {
        // The package itself would open addresses that aren't on this list, in another app.
        originWhitelist: ['*'],
        onShouldStartLoadWithRequest: guard.mayStart,
        onTouchEnd: guard.rememberPress,
      })}
      testID={testID}
      accessibilityLabel={title}
      source={source}
      style={{backgroundColor: 'transparent'}}
      javaScriptEnabled={allowScripts}
      domStorageEnabled={allowScripts}
      allowFileAccess={false}
      scalesPageToFit={Platform.OS === 'android'}
      injectedJavaScript={onContent && REPORT_CONTENT}
      onMessage={({nativeEvent}: WebViewMessageEvent) => {
        const page = readContent(nativeEvent.data);
        if (page) onContent?.(page);
      }}
      onNavigationStateChange={({url}) => {
        if (url === address.current) return;
        address.current = url;
        onNavigate?.(url);
      }}
    />
  );
};
