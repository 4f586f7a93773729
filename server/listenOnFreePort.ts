import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';

/** By default only this machine can connect. "0.0.0.0" lets in phones of the same network. */
const host = process.env.HOST ?? '127.0.0.1';

/** Length of the accept queue. When it is full, clients retry only after a second. */
const WAITING_CONNECTIONS = 4096;

/** Listens on the port, or on the next free one, and returns it. Port 0 takes any. */
export function listenOnFreePort(server: Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') resolve(listenOnFreePort(server, port + 1));
      else reject(error);
    });
    server.listen({ port, host, backlog: WAITING_CONNECTIONS }, () => {
      server.removeAllListeners('error');
      resolve((server.address() as AddressInfo).port);
    });
  });
}
