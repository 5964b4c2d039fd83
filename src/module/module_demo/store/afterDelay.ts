/** Stands in for a request: the same answer after a while. */
export const afterDelay = <Answer>(milliseconds: number, answer: Answer) =>
  new Promise<Answer>((resolve) => setTimeout(resolve, milliseconds, answer));
