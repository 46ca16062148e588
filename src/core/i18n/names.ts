/** What the texts call the app and the CRM: `t('auth.qrDemoText', names)`. */
export const names = {appName: 'Fernhop', crmName: 'Quillery'};
