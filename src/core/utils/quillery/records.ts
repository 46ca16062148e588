import {ImageAssets} from '#/core/assets/ImageAssets';
import type {AnyRecord} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';

/**
 * Returns the chained requests from a module's configuration. Functions create those that depend on the record:
 * `{'api.Address.get': {...}, attachments: (id) => ({'api.Attachment.get': {entity_id: id}})}`.
 */
export const extractRequest = (config?: AnyRecord | null, parameters?: unknown): AnyRecord => {
  if (!config || !parameters) return {};
  const parts = Object.entries(config).map(([key, value]) =>
    typeof value === 'function' ? value(parameters) : {[key]: value},
  );
  return Object.assign({}, ...parts);
};

/** Returns a copy without functions, such as callbacks. */
export const getObjWithoutFunc = <T extends object>(record?: T | null): Partial<T> =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, value]) => typeof value !== 'function')) as Partial<T>;

export const getLogo = () => ImageAssets.getOptional('loginLogo') ?? Icons.LogoFernhop;
