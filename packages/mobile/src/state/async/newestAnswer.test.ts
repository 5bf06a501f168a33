import {NewestAnswer} from './newestAnswer';

/** Loads that the test answers in its own order. */
function openLoads() {
  const newest = new NewestAnswer<string>();
  const asked: {resolve(answer: string): void; reject(error: Error): void}[] = [];
  const load = () => newest.load(() => new Promise((resolve, reject) => asked.push({resolve, reject})));
  return {newest, asked, load};
}

test('of two loads the one that was asked for later counts', async () => {
  const {asked, load} = openLoads();
  const [older, newer] = [load(), load()];
  asked[1].resolve('new');
  await expect(newer).resolves.toBe('new');
  asked[0].resolve('old');
  await expect(older).resolves.toBeUndefined();

  // One that fails takes nothing from the other, and isn't told of once there is something newer.
  const [failing, answered, late] = [load(), load(), load()];
  asked[4].reject(new Error('No network'));
  await expect(late).rejects.toThrow('No network');
  asked[3].resolve('newer');
  await expect(answered).resolves.toBe('newer');
  asked[2].reject(new Error('No network'));
  await expect(failing).resolves.toBeUndefined();
});

test('what a change has overtaken is asked for again, once', async () => {
  const {newest, asked, load} = openLoads();
  const overtaken = load();
  newest.noteChange();
  asked[0].resolve('before');
  await new Promise(setImmediate);
  asked[1].resolve('after');
  await expect(overtaken).resolves.toBe('after');

  const [first, second] = [load(), load()];
  newest.noteChange();
  const third = load();
  asked[2].resolve('before');
  asked[3].reject(new Error('No network'));
  asked[4].resolve('after the change');
  await expect(Promise.all([first, second, third])).resolves.toEqual(expect.arrayContaining(['after the change']));
  expect(asked).toHaveLength(5);
});
