/** Editions may name the way back here. The screen itself chooses its buttons by who looks at it. */
export const newsConfig = {
  leftButtons: [{id: 'news-back', component: 'fernhop.BackNavBarButton', backButton: {visible: true}}],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    news: typeof newsConfig & {news?: typeof newsConfig};
  }
}
