import { TaskStartManager, TaskTypeEnum } from './TaskStartManager';

test('phases follow one another, and a failing task holds none of them up', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const manager = new TaskStartManager();
  const steps: string[] = [];
  const later = (step: string) => async () => {
    steps.push(`${step} begins`);
    await Promise.resolve();
    steps.push(`${step} ends`);
  };
  manager.addTask(later('open'), TaskTypeEnum.LAST);
  manager.addTask(later('user'), TaskTypeEnum.NORMAL);
  manager.addTask(later('config'), TaskTypeEnum.NORMAL);
  manager.addTask(() => Promise.reject(new Error('no school')), TaskTypeEnum.SCHOOL);
  manager.addTask(later('never'), TaskTypeEnum.SIZE);
  await manager.start();
  expect(steps).toEqual(['user begins', 'config begins', 'user ends', 'config ends', 'open begins', 'open ends']);
  expect(error).toHaveBeenCalledTimes(1);
});
