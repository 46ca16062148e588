/** For editions with a news screen of their own: the core's chooses its buttons by who looks at it. */
export const newsConfig = {
  leftButtons: [{id: 'news-back', component: 'fernhop.BackNavBarButton', backButton: {visible: true}}],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    news: typeof newsConfig & {news?: typeof newsConfig};
  }
}
