export type WebViewProps = {
  source: {uri: string} | {html: string; baseUrl?: string};
  /** Off for text that a server sent: no scripts, no access to files. */
  allowScripts?: boolean;
  onNavigate?: (url: string) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  testID?: string;
};
