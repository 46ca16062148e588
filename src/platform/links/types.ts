export type Links = {
  /** Opens an address outside the app: a web page, `tel:`, `mailto:`, a store page. Rejects if nothing can open it. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** Opens the phone's share sheet. */
  share(content: {title?: string; message: string; url?: string}): Promise<void>;
};
