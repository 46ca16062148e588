/** For editions with their own news screen. The default one has different buttons for users and visitors. */
export const newsConfig = {
  leftButtons: [{id: 'news-back', component: 'fernhop.BackNavBarButton', backButton: {visible: true}}],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    news: typeof newsConfig & {news?: typeof newsConfig};
  }
}
