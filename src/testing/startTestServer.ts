import {createServer, type IncomingHttpHeaders, type IncomingMessage} from 'node:http';
import type {AddressInfo} from 'node:net';

type ReceivedRequest = {
  method: string;
  /** Path and query. */
  address: string;
  /** `Contact.get` for a call of the REST or the public API, otherwise the address. */
  call: string;
  query: Record<string, string>;
  /** The request object of a REST or public API call. */
  json?: any;
  form: Record<string, string>;
  headers: IncomingHttpHeaders;
};

type ResponseOptions = {
  status?: number;
  headers?: Record<string, string>;
  /** `before`: never responds. `half`: closes the connection after half of the body. `stalls`: leaves it open then. */
  breaks?: 'before' | 'half' | 'stalls';
  /** The response is sent when this has resolved. */
  after?: Promise<void>;
};

const readBody = async (request: IncomingMessage) => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks);
};

const readForm = async (request: IncomingMessage): Promise<Record<string, string>> => {
  const body = await readBody(request);
  const type = request.headers['content-type'];
  if (!type || !body.length) return {};
  const form = await new Response(new Uint8Array(body), {headers: {'Content-Type': type}}).formData();
  const parts = [...(form as unknown as Iterable<[string, string | File]>)];
  return Object.fromEntries(parts.map(([name, value]) => [name, typeof value === 'string' ? value : value.name]));
};

/**
 * A site whose responses are prepared by the test:
 *
 *   const site = await startTestServer();
 *   site.answer('Note.get', {values: [{id: '5'}]});
 *   site.answer('/login', '<html>', {status: 404});
 *   …
 *   expect(site.requests[0].json).toEqual({sequential: 1, contact_id: 7});
 *
 * Several responses for one call are sent in turn, the last one repeatedly. `*` is for all other calls.
 */
export const startTestServer = async () => {
  const requests: ReceivedRequest[] = [];
  const answers = new Map<string, {body: unknown; options: ResponseOptions}[]>();

  const server = createServer(async (request, response) => {
    // Without keep-alive, a connection that one test has broken can't be used by the next one.
    response.shouldKeepAlive = false;
    // The app checks whether an address without https redirects.
    if (request.method === 'HEAD') return void response.end();
    const address = request.url ?? '';
    const query = Object.fromEntries(new URL(address, 'http://site').searchParams);
    const form = await readForm(request);
    const entity = query.entity ?? form.entityName;
    const call = entity ? `${entity}.${query.action ?? form.actionName}` : address;
    const json = query.json ?? form.entityData;
    const {method = '', headers} = request;
    requests.push({method, address, call, query, json: json && JSON.parse(json), form, headers});

    const queue = answers.get(call) ?? answers.get('*');
    const answer = queue && (queue.length > 1 ? queue.shift() : queue[0]);
    const {body, options} = answer ?? {body: `No answer prepared for ${call}`, options: {status: 501}};
    if (options.breaks === 'before') return;
    await options.after;
    const text = typeof body === 'object' ? JSON.stringify(body) : String(body ?? '');
    if (options.breaks) {
      response.writeHead(200, {...options.headers, 'Content-Length': text.length});
      response.write(text.slice(0, text.length / 2), () => options.breaks === 'half' && response.destroy());
      return;
    }
    response.writeHead(options.status ?? 200, options.headers);
    response.end(text);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  const prepare = (call: string, body: unknown, options: ResponseOptions = {}) =>
    void answers.set(call, [...(answers.get(call) ?? []), {body, options}]);

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    /** The requests received so far, oldest first. */
    requests,
    /** The request objects of all requests with this call. */
    requestsOf: (call: string) => requests.filter((request) => request.call === call).map(({json}) => json),
    answer: prepare,
    /** Prepares a response that is sent when the test calls the returned function. */
    answerLate(call: string, body: unknown) {
      let send = () => {};
      prepare(call, body, {after: new Promise((resolve) => (send = resolve))});
      return send;
    },
    reset() {
      answers.clear();
      requests.length = 0;
    },
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;
