import { warn } from '@common/helper/warn';
import { NoAnswer } from '@common/network/failures';

export enum TaskTypeEnum {
  TOKEN = 0,
  SCHOOL = 1,
  NORMAL = 2,
  INIT = 3,
  LAST = 4,
  SIZE = 5,
}

type Task = () => unknown;

/** Runs what must happen before the first page, phase after phase; the tasks of one phase run together. */
export class TaskStartManager {
  private static instance?: TaskStartManager;
  tasks: Record<number, Task[]> = {};
  /** A question stayed unanswered until its time was up: nobody is to wait for another one. */
  isSilent = false;

  static getInstance() {
    TaskStartManager.instance ??= new TaskStartManager();
    return TaskStartManager.instance;
  }

  constructor() {
    this.initTasks();
  }

  initTasks() {
    for (let phase = 0; phase < TaskTypeEnum.SIZE; phase++) this.tasks[phase] = [];
  }

  addTask(task: Task, phase: TaskTypeEnum) {
    this.tasks[phase]?.push(task);
  }

  /** The school's app opens even when a part of it could not be prepared. Another call runs only what has failed. */
  async start() {
    this.isSilent = false;
    for (let phase = 0; phase < TaskTypeEnum.SIZE; phase++) {
      const tasks = this.tasks[phase];
      this.tasks[phase] = [];
      await Promise.all(this.generatePromiseArray(tasks, phase));
    }
  }

  generatePromiseArray(tasks: Task[], phase: TaskTypeEnum): Promise<unknown>[] {
    return tasks.map(async (task) => {
      try {
        await task();
      } catch (failure) {
        warn('a start-up task failed')(failure);
        this.isSilent ||= failure instanceof NoAnswer && failure.reason === 'silence';
        this.addTask(task, phase);
      }
    });
  }
}
