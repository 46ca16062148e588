import {createPacer} from '#/platform/schedule/createPacer';

/**
 * Writes and reads several megabytes of JSON without blocking the app. The text is split into lines that can be parsed
 * one by one. Since a JSON value can't contain a line break, the result is still ordinary JSON:
 *
 *   {
 *   "ids":[1,2]              some members of the outer object
 *   ,"entityById":{          start of a large object
 *   "1":{…},"2":{…}
 *   ,"3":{…}
 *   }                        its end
 *   }
 */
const LARGE = 500;
const LINE_LENGTH = 50_000;

type Container = Record<string, unknown> | unknown[];

const isContainer = (value: unknown): value is Container =>
  typeof value === 'object' && value !== null && !('toJSON' in value);

/** Returns `allowance` minus the value's size: one for each member, plus one for each 100 characters. */
const measure = (value: unknown, allowance: number): number => {
  if (typeof value === 'string') return allowance - 1 - value.length / 100;
  if (!isContainer(value)) return allowance - 1;
  let left = allowance - 1;
  for (const key in value) {
    left = measure(value[key as keyof typeof value], left);
    if (left < 0) break;
  }
  return left;
};
const isLarge = (value: unknown): value is Container => isContainer(value) && measure(value, LARGE) < 0;

export const stringifyInPieces = async (value: unknown): Promise<string> => {
  if (!isLarge(value)) return JSON.stringify(value);
  const pace = createPacer();
  const lines: string[] = [];

  const write = async (name: string, container: Container) => {
    const isList = Array.isArray(container);
    lines.push(`${name}${isList ? '[' : '{'}`);
    let comma = '';
    let line = '';
    const endLine = () => {
      if (line) lines.push(line);
      line = '';
    };
    for (const key of Object.keys(container)) {
      const member = container[key as keyof typeof container] as unknown;
      const start = comma + (isList ? '' : `${JSON.stringify(key)}:`);
      if (isLarge(member)) {
        endLine();
        await write(start, member);
      } else {
        const text: string | undefined = JSON.stringify(member);
        if (text === undefined && !isList) continue;
        line += start + (text ?? 'null');
        if (line.length > LINE_LENGTH) endLine();
      }
      comma = ',';
      await pace();
    }
    endLine();
    lines.push(isList ? ']' : '}');
  };

  await write('', value);
  return lines.join('\n');
};

const parseLines = async (text: string): Promise<unknown> => {
  const pace = createPacer();
  const open: Container[] = [];
  let current: Container = [];
  const add = (members: Container) => {
    if (Array.isArray(current)) for (const member of members as unknown[]) current.push(member);
    else Object.assign(current, members);
  };

  for (const line of text.split('\n')) {
    const content = line.startsWith(',') ? line.slice(1) : line;
    if (line === '}' || line === ']') {
      current = open.pop()!;
    } else if (content.endsWith('{') || content.endsWith('[')) {
      const container: Container = content.endsWith('{') ? {} : [];
      add(Array.isArray(current) ? [container] : {[JSON.parse(content.slice(0, -2)) as string]: container});
      open.push(current);
      current = container;
    } else {
      add(JSON.parse(Array.isArray(current) ? `[${content}]` : `{${content}}`));
    }
    await pace();
  }
  if (open.length) throw new SyntaxError('The text ends too early');
  return (current as unknown[])[0];
};

export const parseInPieces = async (text: string): Promise<unknown> => {
  if (!/^[{[]\n/.test(text)) return JSON.parse(text);
  try {
    return await parseLines(text);
  } catch {
    return JSON.parse(text); // Not written by `stringifyInPieces`.
  }
};
