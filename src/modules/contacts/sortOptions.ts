import {AppConfig} from '#/core/config/AppConfig';

/** Sort options for a list of contacts of one type, or of all types. */
export const getSortOptionsByContactType = (contactType: string) => {
  const {sortOptions} = AppConfig.contacts;
  const type = contactType.toLowerCase();
  return Object.hasOwn(sortOptions, type) ? sortOptions[type as keyof typeof sortOptions] : sortOptions.default;
};
