import type { Control } from './guest';

/** Runs `attempt` once against a server error and once against a lost connection. */
export async function failing(control: Control, request: string, attempt: () => Promise<void>) {
  const [method, path] = request.split(' ');
  for (const fault of [{ status: 500 }, { drop: 'before' }]) {
    await control('POST', '/next', { method, path, ...fault });
    await attempt();
  }
}
