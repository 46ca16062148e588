const optionFields = ['label', 'id', 'name', 'value'];

export const globalConfig = {
  /** Oldest server extension that the app works with. */
  minExtVersion: '1.0',
  /** With an older extension, the user is reminded once a day to update it. */
  warningExtVersion: '2.0',
  apiLocationTypes: {fields: ['display_name', 'id', 'name']},
  apiWebsiteTypes: {fields: optionFields, filters: {option_group_id: 'website_type'}},
  apiPhoneTypes: {fields: optionFields, filters: {option_group_id: 'phone_type'}},
  apiCountries: {fields: optionFields},
  apiSystemInfo: {fields: ['cms', 'crm_version', 'ext_version']},
  /** Rows of the side menu. */
  drawerUiRows: [{type: 'header'}, {type: 'features'}],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    global: typeof globalConfig;
  }
}
