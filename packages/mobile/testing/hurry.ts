/** The ten seconds for which the app waits at most for the pharmacy's word pass in two while the test does this. */
export async function hurryTenSeconds(during: () => Promise<unknown>) {
  const wait = globalThis.setTimeout;
  const sooner = (task: () => void, delay?: number) => wait(task, delay === 10_000 ? 2000 : delay);
  globalThis.setTimeout = sooner as typeof setTimeout;
  try {
    await during();
  } finally {
    globalThis.setTimeout = wait;
  }
}
