import { warn } from '@common/helper/failure/warn';
import { NoAnswer } from '@common/network/failures';
import { HttpClient } from '@common/network/HttpClient';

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
  /** For a question that stayed unanswered until its time was up. */
  private hasWaited = false;

  static getInstance() {
    TaskStartManager.instance ??= new TaskStartManager();
    return TaskStartManager.instance;
  }

  constructor() {
    this.initTasks();
  }

  /** Not one question has been answered: nobody is to wait for another one. */
  get isSilent() {
    return this.hasWaited && !HttpClient.hasAnswered;
  }

  initTasks() {
    for (let phase = 0; phase < TaskTypeEnum.SIZE; phase++) this.tasks[phase] = [];
  }

  addTask(task: Task, phase: TaskTypeEnum) {
    this.tasks[phase]?.push(task);
  }

  /** The school's app opens even when a part of it could not be prepared. Another call runs only what has failed. */
  async start() {
    this.hasWaited = false;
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
        this.hasWaited ||= failure instanceof NoAnswer && failure.reason === 'silence';
        this.addTask(task, phase);
      }
    });
  }
}
