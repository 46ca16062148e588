import {isLoginEnd} from '#/core/api/RestApi';
import {t} from '#/core/i18n/t';
import {AlertUtils} from '#/core/utils/AlertUtils';

import {call, spawn} from './effects';

const open = new Set<string>();

/**
 * Shows an alert about a write that has failed, on whatever page the user is by then. Equal messages are shown once at
 * a time. An expired login is skipped, since the app reports it itself.
 */
export function* alertFailure(error: unknown, message: string) {
  if (isLoginEnd(error) || open.has(message)) return;
  open.add(message);
  yield* spawn(function* () {
    yield* call(() => AlertUtils.alertNoteAsync(t('common.error'), message));
    open.delete(message);
  });
}
