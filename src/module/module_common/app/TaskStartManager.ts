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

  async start() {
    for (let phase = 0; phase < TaskTypeEnum.SIZE; phase++) {
      await Promise.all(this.generatePromiseArray(this.tasks[phase]));
    }
    this.initTasks();
  }

  /** A task that fails counts as finished: the school's app opens even when a part of it could not be prepared. */
  generatePromiseArray(tasks: Task[]): Promise<unknown>[] {
    return tasks.map(async (task) => {
      try {
        await task();
      } catch (error) {
        console.error('start-up task failed', error);
      }
    });
  }
}
