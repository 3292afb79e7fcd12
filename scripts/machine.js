// How much may run at once here. Shared by the project's commands and the browser tests' settings.
const { readFileSync } = require('node:fs');
const os = require('node:os');

/** A container sees all the cores of its host, however few of them it may use. */
function allowedCores() {
  try {
    const [quota, period] = readFileSync('/sys/fs/cgroup/cpu.max', 'utf8').split(' ').map(Number);
    return Math.ceil(quota / period) || Infinity;
  } catch {
    return Infinity;
  }
}

const cores = Math.min(os.availableParallelism(), allowedCores());
const gigabytes = Math.min(os.totalmem(), process.constrainedMemory() || Infinity) / 2 ** 30;

/** A place is a core with the memory that a compiler, a test worker or a browser needs. */
const places = Math.max(1, Math.min(cores, Math.floor(gigabytes / 1.75)));

exports.places = places;

/** How many workers a run of tests gets. The rest is for its own process, and for what runs beside it. */
exports.testWorkers = Math.ceil(places * 0.6);
