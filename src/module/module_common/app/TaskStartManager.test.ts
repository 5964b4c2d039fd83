/*
 * Records when each task begins and ends, to show that a phase waits for the one before while its
 * own tasks overlap, and that a failure does not stop the later phases.
 */
import { NoAnswer } from '@common/network/failures';
import { TaskStartManager, TaskTypeEnum } from './TaskStartManager';

test('phases follow one another; another start runs what has failed, in the same order', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const manager = new TaskStartManager();
  const steps: string[] = [];
  let failure: Error | undefined = new NoAnswer('no reply', 'silence');
  const later =
    (step: string, mayFail = false) =>
    async () => {
      steps.push(`${step} begins`);
      await Promise.resolve();
      if (mayFail && failure) throw failure;
      steps.push(`${step} ends`);
    };
  // Added in a mixed order on purpose: the phase decides when a task runs.
  manager.addTask(later('open'), TaskTypeEnum.LAST);
  manager.addTask(later('user'), TaskTypeEnum.NORMAL);
  manager.addTask(later('config', true), TaskTypeEnum.NORMAL);
  manager.addTask(later('school', true), TaskTypeEnum.SCHOOL);
  // `SIZE` is no phase and has no list, so this task is dropped.
  manager.addTask(later('never'), TaskTypeEnum.SIZE);
  await manager.start();
  expect(steps.splice(0)).toEqual([
    'school begins',
    'user begins',
    'config begins',
    'user ends',
    'open begins',
    'open ends',
  ]);
  expect(manager.isSilent).toBe(true);

  // Only the two failed tasks were put back, so 'user' and 'open' do not run again.
  failure = undefined;
  await manager.start();
  expect(steps.splice(0)).toEqual(['school begins', 'school ends', 'config begins', 'config ends']);
  expect(manager.isSilent).toBe(false);
  await manager.start();
  expect(steps).toEqual([]);
});
