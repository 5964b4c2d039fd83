/** Where a parcel has been, as its carrier tells it. */
export class LogisticsDetailBean {
  /** The newest first. */
  data: { status: string; time: string; context: string }[] = [];
}
