/** The choice in a list of two levels: a group and an option of it, -1 for none. */
export class CheckedInfo {
  constructor(
    readonly leftIndex = -1,
    readonly rightIndex = -1,
  ) {}

  isCheck = (left: number, right: number) => this.leftIndex === left && this.rightIndex === right;
}
