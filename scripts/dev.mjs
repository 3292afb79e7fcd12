// npm run dev: like npm start, but every change of the sources shows at once.
import { spawn } from 'node:child_process';
import { bin, installPackages, quietExpo, say } from './tools.mjs';

installPackages();
const port = process.env.PORT ?? '8080';
say(`The app: http://localhost:8081 — the demo server behind it: http://localhost:${port}`);
const start = (command, args, env) => spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
const tasks = [
  start(bin('tsx'), ['watch', 'demo/main.ts'], { PORT: port }),
  start(bin('expo'), ['start', '--web', '--port', '8081'], {
    ...quietExpo,
    // The tool watches the sources only when it takes this for a person's machine.
    CI: '',
    EXPO_PUBLIC_GALLERY: '1',
    SERVER_URL: `http://localhost:${port}/user`,
  }),
];
for (const task of tasks) task.on('exit', () => tasks.forEach(other => other.kill()));
