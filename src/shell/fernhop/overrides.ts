import type {FlavourConfig} from '#/core/config/setupConfig';

/** This edition's changes to the modules' settings. Lists replace a module's whole list. */
export const overrides: NonNullable<FlavourConfig['overrides']> = {
  more: {
    uiRows: [
      {type: 'cases'},
      {type: 'separator', kind: 'long'},
      {type: 'features'},
      {type: 'spacer'},
      {type: 'news'},
      {type: 'settings'},
      {type: 'spacer'},
      {type: 'privacy-terms'},
      {type: 'separator', kind: 'long'},
      {type: 'documentation'},
      {type: 'spacer'},
      {type: 'rate-app'},
      {type: 'spacer'},
      {type: 'logout'},
    ],
    settingsUiRows: [
      {type: 'start-tabs-button'},
      {type: 'separator', kind: 'long'},
      {type: 'language-button'},
      {type: 'spacer'},
      {type: 'pinCode-reset'},
      {type: 'allow-notifications'},
      {type: 'spacer'},
      {type: 'report-server-errors'},
      {type: 'separator', kind: 'long'},
      {type: 'privacy-terms'},
      {type: 'spacer'},
      {type: 'rate-app'},
      {type: 'spacer'},
      {type: 'logout'},
    ],
    leftButtons: [{id: 'more-profile', testID: 'more-profile', component: 'fernhop.ProfileNavBarButton'}],
  },
  news: {
    news: {leftButtons: [{id: 'news-back', component: 'fernhop.BackNavBarButton', backButton: {visible: false}}]},
  },
};
