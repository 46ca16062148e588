import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenOptions} from '#/core/navigation/types';

/** The `options` of a screen with a fixed title. A function, since modules are loaded before the language is known. */
export const titled = (title: MessageKey) => (): ScreenOptions => ({topBar: {title: {text: t(title)}}});
