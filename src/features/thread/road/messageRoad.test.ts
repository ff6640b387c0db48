import * as fc from 'fast-check';

import { ROOMS, Schedule, type Step, type TabNumber } from './schedule';

const tab = fc.constantFrom<TabNumber>(0, 1);
const at = fc.nat(30);
const doing = <Name extends Step['do']>(...names: Name[]) => fc.constantFrom(...names);

const weighted: [number, fc.Arbitrary<Step>][] = [
  [45, fc.record({ do: doing('next'), at })],
  [5, fc.record({ do: doing('open'), tab, room: fc.constantFrom(...ROOMS) })],
  [18, fc.record({ do: doing('write', 'say', 'say'), tab, onNewLine: fc.boolean() })],
  [8, fc.record({ do: doing('send'), tab })],
  [3, fc.record({ do: doing('leave', 'erase', 'older', 'return'), tab })],
  [3, fc.record({ do: doing('kill', 'stall', 'disconnect'), tab })],
  [6, fc.record({ do: doing('cut', 'double'), at })],
  [3, fc.record({ do: doing('refuse'), at, status: fc.constantFrom(400, 402, 502) })],
  [9, fc.record({ do: doing('wait'), seconds: fc.constantFrom(1, 3, 31, 60) })],
];
const step = fc.oneof(...weighted.map(([weight, arbitrary]) => ({ weight, arbitrary })));

const steps = fc.array(step, { maxLength: 200, size: 'max' });

test('no text is lost or sent twice, whatever happens', async () => {
  await fc.assert(
    fc.asyncProperty(steps, async (schedule) => {
      expect(await new Schedule().run(schedule)).toEqual([]);
    }),
    { numRuns: Number(process.env.SCHEDULES ?? 1_000) },
  );
}, 120_000);
