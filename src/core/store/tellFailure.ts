import {call, spawn} from '#/core/store/effects';

import {isLoginEnd} from '#/core/api/RestApi';
import {t} from '#/core/i18n/t';
import {AlertUtils} from '#/core/utils/AlertUtils';

const open = new Set<string>();

/**
 * Tells of a change that has failed, wherever the user is by then. What fails together is told once; a login that has ended
 * is told by the app itself.
 */
export function* tellFailure(error: unknown, message: string) {
  if (isLoginEnd(error) || open.has(message)) return;
  open.add(message);
  yield* spawn(function* () {
    yield* call(() => AlertUtils.alertNoteAsync(t('common.error'), message));
    open.delete(message);
  });
}
