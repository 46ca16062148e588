/**
 * What may differ from one build to the next, with values that work for development. Each is set by an environment
 * variable when the app is bundled; the bundler finds them by their full names only, so they can't be read in a loop.
 * What stands here ends up in the app, where anyone can read it: no secrets of ours.
 */
export const buildSettings = {
  /** Encrypts the saved state: 15 characters. Another one makes what was saved before unreadable. */
  storagePassphrase: process.env.EXPO_PUBLIC_STORAGE_PASSPHRASE || 'fernhop-dev-key',
  /** Key of the crash-report client: 32 hexadecimal digits. Without one the client stays off. */
  crashReportKey: process.env.EXPO_PUBLIC_CRASH_REPORT_KEY || '',

  /** Site address that the login screen offers. */
  defaultServer: process.env.EXPO_PUBLIC_DEFAULT_SERVER || 'http://127.0.0.1:8090',
  /** The site behind the login screen's demo button, and a login for it. */
  demoDomain: process.env.EXPO_PUBLIC_DEMO_DOMAIN || 'http://127.0.0.1:8090',
  demoLogin: process.env.EXPO_PUBLIC_DEMO_LOGIN || 'staff',
  demoPassword: process.env.EXPO_PUBLIC_DEMO_PASSWORD || 'fernhop-demo',

  /** Host of the product's web site; it stands in the QR codes of tickets and membership cards. */
  productHost: process.env.EXPO_PUBLIC_PRODUCT_HOST || 'fernhop.example',
  termsLink: process.env.EXPO_PUBLIC_TERMS_LINK || 'https://fernhop.example/terms',
  helpLink: process.env.EXPO_PUBLIC_HELP_LINK || 'https://fernhop.example/help',
  /** The help page, unless the documentation stands elsewhere. */
  documentationLink:
    process.env.EXPO_PUBLIC_DOCUMENTATION_LINK || process.env.EXPO_PUBLIC_HELP_LINK || 'https://fernhop.example/help',
  /** Each set-up problem has its place on this page. */
  faqLink: process.env.EXPO_PUBLIC_FAQ_LINK || 'https://fernhop.example/faq',
  /** Project page of the plugin that opens the CRM of a WordPress site to apps. */
  wpPluginLink: process.env.EXPO_PUBLIC_WP_PLUGIN_LINK || 'https://fernhop.example/wordpress-plugin',
  appStoreLink: process.env.EXPO_PUBLIC_APP_STORE_LINK || 'itms-apps://itunes.apple.com/app/id0000000000',
  playStoreLink:
    process.env.EXPO_PUBLIC_PLAY_STORE_LINK || 'https://play.google.com/store/apps/details?id=example.fernhop',
  workplaceLink: process.env.EXPO_PUBLIC_WORKPLACE_LINK || 'https://fernhop.example/work/landing/input',
  /** Style sheet with the app's font for descriptions shown as web pages; without one they use the phone's own font. */
  webFontLink: process.env.EXPO_PUBLIC_WEB_FONT_LINK || '',
};
