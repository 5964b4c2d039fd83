export enum AppointmentSexEnum {
  MALE = 0,
  FEMALE = 1,
}

export const AppointmentSex: Record<number, string> = {
  [AppointmentSexEnum.MALE]: '男',
  [AppointmentSexEnum.FEMALE]: '女',
};

/** Whether the user follows a teacher. */
export enum AppointmentConcernEnum {
  UNCONCERN = 0,
  CONCERN = 1,
}

/** How far a booked lesson is. */
export enum AppointmentRecordStatusEnum {
  WAIT_FOR_CLASS = 1,
  CLASSED = 2,
  CANCELLED = 3,
}
