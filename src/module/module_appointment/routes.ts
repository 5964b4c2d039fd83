declare module '@common/navigation/routes' {
  interface RouteParams {
    /** When the teacher `id` can be booked. */
    appointment_plan: { id: number };
  }
}

export {};
