/** The names of the app and of the CRM, as values for texts: `t('auth.qrDemoText', names)`. */
export const names = {appName: 'Fernhop', crmName: 'Quillery'};
