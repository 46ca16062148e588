import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenOptions} from '#/core/navigation/types';

/** The `options` of a screen that always has the same title. A function, since records are read before the language. */
export const titled = (title: MessageKey) => (): ScreenOptions => ({topBar: {title: {text: t(title)}}});
