import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';

/** Listens on the port, or on the next free one. Port 0 takes any. Gives the port. */
export function listenOnFreePort(server: Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE') resolve(listenOnFreePort(server, port + 1));
      else reject(error);
    });
    server.listen(port, () => {
      server.removeAllListeners('error');
      resolve((server.address() as AddressInfo).port);
    });
  });
}
