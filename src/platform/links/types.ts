export type Links = {
  /** Hands an address to the phone: web page, `tel:`, `mailto:`, a store page. Fails when nothing can open it. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** The phone's share sheet. */
  share(content: {title?: string; message: string; url?: string}): Promise<void>;
  /** A web page inside the app. */
  openInApp(url: string): Promise<void>;
};
