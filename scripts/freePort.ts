import {createServer} from 'node:net';

const isFree = (port: number) =>
  new Promise<boolean>(resolve => {
    // Bound to all addresses, so that a server on any one of them counts.
    const server = createServer().once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** The given port, or the next one that nothing listens on. */
export async function freePort(port: number): Promise<number> {
  while (!(await isFree(port))) port++;
  return port;
}
