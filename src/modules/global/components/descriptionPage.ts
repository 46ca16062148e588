import {AppConfig} from '#/core/config/AppConfig';
import {buildSettings} from '#/core/config/buildSettings';
import {t} from '#/core/i18n/t';

const STYLE = `
  * {font-family: 'Source Sans Pro', sans-serif; overflow-wrap: break-word}
  body {margin: 8px 12px 24px; color: ${AppConfig.colors.primaryText}; line-height: 1.4}
  img, video, table {max-width: 100%}
  img {height: auto}
  a {text-decoration: none; font-weight: bold; color: black; pointer-events: none}
  a[href^='http://'], a[href^='https://'] {font-weight: normal; color: ${AppConfig.colors.link}; pointer-events: auto}
`;

/** Disables `<meta>`, which could open another page. */
const part = (heading: string, html: string) =>
  html ? `<h3>${heading}: </h3><div>${html.replace(/<meta/gi, '<x')}</div>` : '';

type Texts = {summary?: string | null; description?: string | null};

/**
 * Strangers write some texts, such as e-mails, and could ask for a password there. This blocks forms and embedded pages,
 * and style sheets, which could request a font or a picture for each letter that is typed. It only applies to what
 * follows it, so the page's own style sheets come first.
 */
const POLICY = "form-action 'none'; frame-src 'none'; object-src 'none'; style-src-elem 'none'";

/** Returns a web page with a record's texts, which are HTML already. */
export const makeDescriptionPage = ({summary, description}: Texts): string => {
  const {webFontLink} = buildSettings;
  return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
${webFontLink && `<link rel="stylesheet" href="${webFontLink}">`}
<style>${STYLE}</style>
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
</head>
<body>
${part(t('descriptionScreen.summary'), summary ?? '')}
${part(t('descriptionScreen.description'), (description ?? '').replaceAll('&#39;', "'"))}
</body>
</html>`;
};
