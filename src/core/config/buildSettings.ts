/**
 * Settings that may differ between builds, with default values for development. Each is set by an environment variable
 * when the app is bundled. The bundler only replaces their full names, so they can't be read in a loop. The values are
 * part of the app, where anyone can read them, so they must not be secret.
 */
export const buildSettings = {
  /** Encrypts the saved state. 15 characters. If it is changed, data saved before can no longer be read. */
  storagePassphrase: process.env.EXPO_PUBLIC_STORAGE_PASSPHRASE || 'fernhop-dev-key',
  /** Key of the crash-report client: 32 hexadecimal digits. Without one the client stays off. */
  crashReportKey: process.env.EXPO_PUBLIC_CRASH_REPORT_KEY || '',

  /** Address of the site, for an app in which users can't choose one (`showDomain` in the settings of `auth`). */
  defaultServer: process.env.EXPO_PUBLIC_DEFAULT_SERVER || '',
  /** The site behind the login screen's demo button, and a login for it. */
  demoDomain: process.env.EXPO_PUBLIC_DEMO_DOMAIN || 'http://127.0.0.1:8090',
  demoLogin: process.env.EXPO_PUBLIC_DEMO_LOGIN || 'staff',
  demoPassword: process.env.EXPO_PUBLIC_DEMO_PASSWORD || 'fernhop-demo',

  /** Host of the product's web site, which is used in the QR codes of tickets and membership cards. */
  productHost: process.env.EXPO_PUBLIC_PRODUCT_HOST || 'fernhop.example',
  termsLink: process.env.EXPO_PUBLIC_TERMS_LINK || 'https://fernhop.example/terms',
  helpLink: process.env.EXPO_PUBLIC_HELP_LINK || 'https://fernhop.example/help',
  /** By default the help page. */
  documentationLink:
    process.env.EXPO_PUBLIC_DOCUMENTATION_LINK || process.env.EXPO_PUBLIC_HELP_LINK || 'https://fernhop.example/help',
  /** Has an anchor for each set-up problem. */
  faqLink: process.env.EXPO_PUBLIC_FAQ_LINK || 'https://fernhop.example/faq',
  /** Project page of the plugin that opens the CRM of a WordPress site to apps. */
  wpPluginLink: process.env.EXPO_PUBLIC_WP_PLUGIN_LINK || 'https://fernhop.example/wordpress-plugin',
  appStoreLink: process.env.EXPO_PUBLIC_APP_STORE_LINK || 'itms-apps://itunes.apple.com/app/id0000000000',
  playStoreLink:
    process.env.EXPO_PUBLIC_PLAY_STORE_LINK || 'https://play.google.com/store/apps/details?id=example.fernhop',
  workplaceLink: process.env.EXPO_PUBLIC_WORKPLACE_LINK || 'https://fernhop.example/work/landing/input',
  /** Style sheet with the app's font, for descriptions shown as web pages. Without it they use the phone's font. */
  webFontLink: process.env.EXPO_PUBLIC_WEB_FONT_LINK || '',
};
