export type WebViewProps = {
  source: {uri: string} | {html: string};
  /** Whether the page may run scripts. Off for text from a server. */
  allowScripts?: boolean;
  /**
   * Called with every address that the view navigates to. Browsers hide the addresses of other sites' pages, so there
   * only pages that call `parent.postMessage({fernhopPage: {url, title, html}}, '*')` are reported, and a link followed
   * in a text is reported as "https://".
   */
  onNavigate?: (url: string) => void;
  /** Called with the title and body of each page once it is loaded; needs `allowScripts`. */
  onContent?: (page: {title: string; html: string}) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  /** The page's name for screen readers. */
  title?: string;
  testID?: string;
};
