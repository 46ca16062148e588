import type {Row, Tables, Value} from './tables';

/** Returns the options of a group, given by its name (`gender`) or its id. */
export const optionsOf = (tables: Tables, group: string): Row[] => {
  const id = tables.where('OptionGroup', 'name', group)[0]?.id ?? group;
  return tables.where('OptionValue', 'option_group_id', id);
};

export const optionByValue = (tables: Tables, group: string, value: Value | undefined): Row | undefined =>
  optionsOf(tables, group).find((option) => option.value === value);

/** Returns the stored value of an option, given by its value, name or label. */
export function optionValue(tables: Tables, group: string, given: string): string | undefined {
  const options = optionsOf(tables, group);
  const match = (column: string) => options.find((option) => option[column] === given);
  const option = match('value') ?? match('name') ?? match('label');
  return typeof option?.value === 'string' ? option.value : undefined;
}
