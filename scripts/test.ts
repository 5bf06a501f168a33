/** Everything that CI runs: `npm test`, or some stages by name: `npm test -- types lint`. */
import {type ChildProcess, spawn} from 'node:child_process';
import {once} from 'node:events';
import {mkdtempSync, readFileSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

const work = mkdtempSync(join(tmpdir(), 'kelvo-'));
process.on('exit', () => rmSync(work, {recursive: true, force: true}));
const dist = join(work, 'dist');
const bundle = (platforms: string, to: string) => `cd packages/mobile && expo export ${platforms} --output-dir ${to}`;
const results = (stage: string) => join(work, `${stage}.json`);
const jest = (stage: string) => `jest --json --outputFile=${results(stage)}`;

type Stage = {run: string; after?: string; counts?: boolean};

const stages: Record<string, Stage> = {
  types: {run: 'tsc -p .'},
  lint: {run: 'biome check --error-on-warnings .'},
  tests: {run: jest('tests'), counts: true},
  browser: {run: bundle('--platform web', dist)},
  phones: {run: bundle('--platform ios --platform android', join(work, 'phones')), after: 'browser'},
  native: {run: `tsx scripts/nativeProjects.ts ${join(work, 'native')}`},
  journeys: {run: `${jest('journeys')} --config e2e/jest.config.js`, after: 'browser', counts: true},
};

const chosen = process.argv.slice(2);
const unknown = chosen.filter(name => !(name in stages));
if (unknown.length) throw new Error(`No stage ${unknown.join(', ')}; there are ${Object.keys(stages).join(', ')}.`);
const needed = chosen.flatMap(name => [name, stages[name].after]);
const names = Object.keys(stages).filter(name => !chosen.length || needed.includes(name));
const running = new Set<ChildProcess>();
const seconds = (since: number) => `${((Date.now() - since) / 1000).toFixed(1)} s`;

function run(name: string): Promise<void> {
  const started = Date.now();
  return new Promise((resolve, reject) => {
    let output = '';
    const child = spawn(stages[name].run, {
      shell: true,
      detached: true,
      env: {
        ...process.env,
        PATH: `${join(process.cwd(), 'node_modules/.bin')}:${process.env.PATH}`,
        CI: '1',
        EXPO_NO_TELEMETRY: '1',
        EXPO_OFFLINE: '1',
        KELVO_DIST: dist,
      },
    });
    running.add(child);
    for (const stream of [child.stdout, child.stderr]) stream.on('data', data => (output += data));
    child.on('exit', code => {
      running.delete(child);
      if (code === 0) {
        console.log(`✓ ${name.padEnd(9)} ${seconds(started)}`);
        for (const complaint of complaints(output)) console.log(`  ${complaint}`);
        resolve();
      } else {
        reject(new Error(`${output}\n✗ ${name} failed after ${seconds(started)}`));
      }
    });
  });
}

/** What the app logged and no test expected. */
const complaints = (output: string) =>
  new Set([...output.matchAll(/^ +console\.(?:error|warn)\n +(.+)/gm)].map(([, words]) => words));

/** Completes when nothing of them runs or writes any more. */
async function stopAll(): Promise<void> {
  const stopped = [...running].map(async child => {
    child.removeAllListeners('exit');
    const stop = (signal: NodeJS.Signals) => child.pid && process.kill(-child.pid, signal);
    stop('SIGTERM');
    // The bundler first wants to finish what it does.
    const insist = setTimeout(() => stop('SIGKILL'), 3000);
    await once(child, 'close');
    clearTimeout(insist);
  });
  await Promise.all(stopped);
}

function counted(): string {
  let passed = 0;
  let failed = 0;
  for (const name of names.filter(name => stages[name].counts)) {
    try {
      const result = JSON.parse(readFileSync(results(name), 'utf8'));
      passed += result.numPassedTests;
      failed += result.numFailedTests + result.numRuntimeErrorTestSuites;
    } catch {
      // The stage was stopped before it could count.
    }
  }
  return `${passed} passed, ${failed} failed`;
}

process.on('SIGINT', () => stopAll().finally(() => process.exit(130)));

const finished = new Map<string, Promise<void>>();
for (const name of names) {
  const before = finished.get(stages[name].after ?? '') ?? Promise.resolve();
  finished.set(
    name,
    before.then(() => run(name)),
  );
}

Promise.all(finished.values())
  .catch(async error => {
    await stopAll();
    console.error(error.message);
    process.exitCode = 1;
  })
  .finally(() => console.log(counted()));
