import { createServer } from 'node:net';
import { fail } from './tools.mjs';

const take = (port, host) =>
  new Promise((resolve, reject) => {
    const server = createServer().once('error', reject);
    server.listen(port, host, () => {
      const { port: taken } = server.address();
      server.close(() => resolve(taken));
    });
  });

export const findFreePort = () => take(0);

/** Ends the command if another program has the app's port. Browsers look for "localhost" at both addresses. */
export async function needPort(command) {
  const port = Number(process.env.PORT ?? 8080);
  for (const host of ['127.0.0.1', '::1']) {
    await take(port, host).catch(({ code }) => {
      if (code === 'EADDRINUSE') fail(`Port ${port} is taken. Choose another one: PORT=8090 ${command}`);
    });
  }
}
