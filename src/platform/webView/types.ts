export type WebViewProps = {
  source: {uri: string} | {html: string};
  /** Off for text that a server sent: no scripts, no access to files. */
  allowScripts?: boolean;
  /**
   * Every address that the view comes to. A browser hides from us where another site's page goes, so there only pages
   * that tell it themselves are reported: `parent.postMessage({fernhopPage: {url, title, html}}, '*')`. Of a followed
   * link in a text it is only known that it leads to the web: "https://".
   */
  onNavigate?: (url: string) => void;
  /** Title and body of each page once it is loaded; needs `allowScripts`. */
  onContent?: (page: {title: string; html: string}) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  /** What a screen reader calls the page. */
  title?: string;
  testID?: string;
};
