import {createServer, type IncomingMessage, type RequestListener, type Server, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {parse} from 'qs';
import {Offline, type Pharmacy} from './pharmacy';
import {API_PATH, type Call} from './routes';

/** The browser build runs on another port of this machine. */
const crossOrigin = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': 'accept, app, authorization, content-type, mobile-platform',
  'access-control-allow-methods': 'GET, POST, PATCH, PUT, DELETE',
};

async function read(request: IncomingMessage): Promise<Call> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const bytes = Buffer.concat(chunks);
  const {pathname, search} = new URL(request.url ?? '/', 'http://localhost');
  return {
    method: request.method ?? 'GET',
    path: pathname.startsWith(`${API_PATH}/`) ? pathname.slice(API_PATH.length) : pathname,
    query: parse(search, {ignoreQueryPrefix: true}),
    headers: request.headers as Call['headers'],
    body: !bytes.length
      ? undefined
      : request.headers['content-type']?.includes('json')
        ? JSON.parse(bytes.toString())
        : // One character for each byte, as a file wants it.
          bytes.toString('latin1'),
  };
}

/** Keeps the answer open and writes down what the pharmacy tells devices by itself. */
function keepTelling(pharmacy: Pharmacy, response: ServerResponse) {
  response.writeHead(200, {...crossOrigin, 'content-type': 'text/event-stream'}).flushHeaders();
  const tell = (event: string, data: unknown) => response.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
  pharmacy.devices.add(tell);
  response.on('close', () => pharmacy.devices.delete(tell));
}

export const listener =
  (pharmacy: Pharmacy): RequestListener =>
  async (request, response) => {
    if (request.method === 'OPTIONS') return response.writeHead(204, crossOrigin).end();
    if (request.url === '/dev/events') return keepTelling(pharmacy, response);
    try {
      const {status, body, headers} = await pharmacy.answer(await read(request));
      const text = typeof body === 'string' || Buffer.isBuffer(body);
      const type = text ? 'text/html; charset=utf-8' : 'application/json';
      response.writeHead(status, {...crossOrigin, 'content-type': type, ...headers});
      response.end(body === undefined || text ? body : JSON.stringify(body));
    } catch (error) {
      if (error instanceof Offline) return request.socket.destroy();
      response.writeHead(400, crossOrigin).end();
    }
  };

/** Opens the pharmacy to this machine alone; port 0 takes any free one. */
export async function openPharmacy(pharmacy: Pharmacy, port = 0): Promise<{server: Server; port: number}> {
  const server = createServer(listener(pharmacy));
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  return {server, port: (server.address() as AddressInfo).port};
}
