import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { startErrorReporting } from './startErrorReporting';

test('a problem reaches the service with its level and its details', async () => {
  const server = createServer();
  await new Promise<void>((listening) => server.listen(0, listening));
  const received = new Promise<{ url?: string; body: string }>((resolve) => {
    server.on('request', (request, response) => {
      let body = '';
      request.on('data', (chunk) => {
        body += chunk;
      });
      request.on('end', () => {
        response.end('{}');
        resolve({ url: request.url, body });
      });
    });
  });
  const { port } = server.address() as AddressInfo;
  const library = startErrorReporting(`http://abc@localhost:${port}/7`, '17');
  library.withScope((scope) => {
    scope.setExtra('activePage', 'HomePage');
    library.captureMessage('goFurther.\nNo err-obj.', 'warning');
  });
  const { url, body } = await received;
  server.close();
  expect(url).toBe('/api/7/envelope/?sentry_version=7&sentry_key=abc');
  expect(JSON.parse(body.split('\n')[2]!)).toMatchObject({
    message: 'goFurther.\nNo err-obj.',
    level: 'warning',
    release: '17',
    extra: { activePage: 'HomePage' },
  });
});
