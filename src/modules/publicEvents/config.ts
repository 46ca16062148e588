export const publicEventsConfig = {
  /** The first one stands at the left in every tab that visitors see, and leads to another site. */
  leftButtons: [{id: 'publicEvents-back', testID: 'publicEvents-back', component: 'fernhop.BackNavBarButton'}],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    publicEvents: typeof publicEventsConfig;
  }
}
