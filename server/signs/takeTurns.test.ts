import { setImmediate as giveWay } from 'node:timers/promises';
import { takeTurns } from './takeTurns';

function startWork() {
  const begun: string[] = [];
  let finish: () => void = () => {};
  const ask = takeTurns((name) => {
    begun.push(name);
    return new Promise<void>((done) => {
      finish = done;
    });
  });
  const finishAll = async () => {
    for (let count = 0; count < begun.length; ) {
      count = begun.length;
      finish();
      await giveWay();
    }
  };
  return { begun, ask, finishAll };
}
const staying = new AbortController().signal;

test('who wants much keeps nobody waiting', async () => {
  const { begun, ask, finishAll } = startWork();
  for (const name of ['a1', 'a2', 'a3', 'a4']) void ask(name, 'greedy', staying);
  const answer = ask('b1', 'modest', staying);
  await finishAll();
  expect(begun).toEqual(['a1', 'a2', 'b1', 'a3', 'a4']);
  expect(await answer).toBe(true);
});

test('what nobody waits for any more is dropped', async () => {
  const { begun, ask, finishAll } = startWork();
  const leaving = new AbortController();
  void ask('first', 'one', staying);
  const answers = ['second', 'third'].map((name) => ask(name, 'one', leaving.signal));
  void ask('fourth', 'one', staying);
  leaving.abort();
  await finishAll();
  expect(begun).toEqual(['first', 'fourth']);
  expect(await Promise.all(answers)).toEqual([false, false]);
});

test('a failure is told to who asked, and the next one gets their turn', async () => {
  const ask = takeTurns(async (name) => {
    if (name === 'broken') throw new Error('no ink');
  });
  const answers = [ask('broken', 'one', staying), ask('whole', 'one', staying)];
  await expect(answers[0]).rejects.toThrow('no ink');
  expect(await answers[1]).toBe(true);
});
