import {act, renderHook, waitFor} from '@testing-library/react-native';
import {useAsync} from './useAsync';

test('a run tells how it goes and never fails its caller', async () => {
  const load = jest.fn(async (id: string) => {
    if (!id) throw new Error('No id');
    return `order ${id}`;
  });
  const {result} = renderHook(() => useAsync(load, false));
  expect(result.current).toMatchObject({status: 'IDLE'});

  await act(async () => expect(await result.current.execute('')).toBeUndefined());
  expect(result.current).toMatchObject({status: 'ERROR', error: new Error('No id')});

  const runs: Promise<unknown>[] = [];
  act(() => void runs.push(result.current.execute('1')));
  expect(result.current).toMatchObject({status: 'PENDING'});
  expect(result.current.error).toBeUndefined();
  await act(async () => expect(await runs[0]).toBe('order 1'));
  expect(result.current).toMatchObject({status: 'SUCCESS', value: 'order 1'});
});

test('of two runs the one that started later counts, even when the first ends last', async () => {
  const answers: Record<string, () => void> = {};
  const load = (id: string) => () => new Promise<string>(resolve => (answers[id] = () => resolve(id)));
  const {result, rerender} = renderHook(({load}: {load: () => Promise<string>}) => useAsync(load), {
    initialProps: {load: load('first order')},
  });
  expect(result.current.status).toBe('PENDING');

  rerender({load: load('second order')});
  await act(async () => answers['second order']());
  await act(async () => answers['first order']());
  await waitFor(() => expect(result.current).toMatchObject({status: 'SUCCESS', value: 'second order'}));

  rerender({load: load('opened')});
  const answerFirst = answers.opened;
  const refreshed = result.current.execute();
  await act(async () => answerFirst());
  expect(result.current.status).toBe('PENDING');
  await act(async () => answers.opened());
  expect(await refreshed).toBe('opened');
  expect(result.current).toMatchObject({status: 'SUCCESS', value: 'opened'});
});
