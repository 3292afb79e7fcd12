import { spawn } from 'node:child_process';
import { places } from './machine.js';
import { fail } from './tools.mjs';

/** After so long without a line, it says what is still running. */
const SILENCE = 30_000;

const secondsSince = time => Math.round((Date.now() - time) / 1000);

/**
 * Runs commands side by side, as many as the machine has places for, the earlier ones first. After a failure no more
 * are begun. A task is `{ title, command, env, takes, after, live }`: it takes so many places (one), waits for the tasks
 * in `after`, and shows its output only if it fails, unless it is `live`.
 */
export async function runTasks(tasks) {
  const began = Date.now();
  const waiting = new Set(tasks);
  const running = new Map();
  const passed = new Set();
  const failed = [];

  const tellRunning = () =>
    tell(
      `… ${[...running].map(([{ title }, { since }]) => `${title} (${secondsSince(since)} s)`).join(', ')}`,
    );
  const silence = setTimeout(tellRunning, SILENCE);
  function tell(text) {
    console.log(text);
    silence.refresh();
  }

  async function run(task, since) {
    const [program, ...args] = task.command;
    const child = spawn(program, args, { env: { ...process.env, ...task.env } });
    let output = '';
    const hear = data => (task.live ? tell(String(data).trimEnd()) : (output += data));
    child.stdout.on('data', hear);
    child.stderr.on('data', hear);
    child.on('error', hear);
    const status = await new Promise(resolve => child.on('close', resolve));
    running.delete(task);
    tell(`${status === 0 ? '✔' : '✖'} ${task.title} (${secondsSince(since)} s)`);
    if (status === 0) return passed.add(task);
    failed.push(task.title);
    console.error(output);
  }

  function beginWhatFits() {
    for (const task of waiting) {
      if (task.after?.some(other => !passed.has(other))) continue;
      const taken = [...running.keys(), task].reduce((sum, { takes = 1 }) => sum + takes, 0);
      if (running.size > 0 && taken > places) continue;
      waiting.delete(task);
      tell(`▸ ${task.title}`);
      const since = Date.now();
      running.set(task, { since, ended: run(task, since) });
    }
  }

  tell(`${tasks.length} steps, with room for ${places} processes at a time`);
  beginWhatFits();
  while (running.size > 0) {
    await Promise.race([...running.values()].map(({ ended }) => ended));
    if (failed.length === 0) beginWhatFits();
  }
  clearTimeout(silence);
  if (failed.length > 0) fail(`Failed: ${failed.join('; ')}. Steps not begun: ${waiting.size}.`);
  console.log(`\nAll passed in ${secondsSince(began)} s.`);
}
