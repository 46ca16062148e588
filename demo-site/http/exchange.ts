import type {IncomingMessage} from 'node:http';

export interface Upload {
  name: string;
  type: string;
  bytes: Buffer;
}

/** A request with its address parsed and its body read as a form. */
export interface SiteRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingMessage['headers'];
  /** Scheme, host and port that the caller has used for the site. Absolute addresses in responses begin with it. */
  origin: string;
  form: Record<string, string>;
  uploads: Record<string, Upload>;
}

export interface SiteReply {
  status: number;
  type: string;
  body: string | Buffer;
  headers?: Record<string, string>;
}

const MAX_BODY_BYTES = 20 * 1024 * 1024;

export class BadRequest extends Error {}

export async function readRequest(message: IncomingMessage): Promise<SiteRequest> {
  const origin = `http://${message.headers.host ?? 'localhost'}`;
  const address = readAddress(message.url ?? '/', origin);
  const body = await readBody(message);
  const request: SiteRequest = {
    method: message.method ?? 'GET',
    path: address.pathname,
    query: Object.fromEntries(address.searchParams),
    headers: message.headers,
    origin,
    form: {},
    uploads: {},
  };
  if (body.length > 0) await readForm(body, message.headers['content-type'] ?? '', request);
  return request;
}

function readAddress(url: string, origin: string): URL {
  try {
    // A path such as "//x" would otherwise be taken for another host.
    return new URL(origin + url);
  } catch {
    throw new BadRequest('The address cannot be read');
  }
}

async function readBody(message: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of message as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > MAX_BODY_BYTES) throw new BadRequest('The body is too large');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

async function readForm(body: Buffer, contentType: string, request: SiteRequest): Promise<void> {
  if (contentType.includes('json')) {
    request.form = readJsonForm(body.toString());
    return;
  }
  // As on real sites, a body that isn't a form is read as an empty form, whatever its content type.
  const form = await new Response(new Uint8Array(body), {headers: {'content-type': contentType}})
    .formData()
    .catch(() => null);
  if (!form) return;
  for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
    if (typeof value === 'string') request.form[name] = value;
    else request.uploads[name] = {name: value.name, type: value.type, bytes: Buffer.from(await value.arrayBuffer())};
  }
}

function readJsonForm(text: string): Record<string, string> {
  try {
    const fields = Object.entries(JSON.parse(text) as Record<string, unknown>);
    return Object.fromEntries(
      fields.map(([name, value]) => [name, typeof value === 'string' ? value : JSON.stringify(value)]),
    );
  } catch {
    return {};
  }
}

export const json = (body: unknown, status = 200): SiteReply => ({
  status,
  type: 'application/json; charset=utf-8',
  body: JSON.stringify(body),
});

/** If the type is empty, the response is sent without a content type. */
export const text = (body: string, type: string, status = 200): SiteReply => ({
  status,
  type: type && `${type}; charset=utf-8`,
  body,
});

export const escapeHtml = (value: string): string =>
  value.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;');

/** A page of the site. `content` is HTML, so text from outside must be escaped with `escapeHtml`. */
export const page = (title: string, content: string, status = 200): SiteReply =>
  text(
    `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
body{font:16px/1.5 system-ui,sans-serif;max-width:56rem;margin:2rem auto;padding:0 1rem;color:#354052}
table{border-collapse:collapse;width:100%}td,th{border-bottom:1px solid #d5d7db;padding:.4rem .6rem;text-align:left;vertical-align:top}
code{background:#f0f1f3;padding:.1rem .3rem;border-radius:4px}svg{width:12rem;height:12rem}
</style></head><body><h1>${escapeHtml(title)}</h1>
${content}
</body></html>`,
    'text/html',
    status,
  );
