/** Ordered rules: the first whose condition holds decides. */
export type Rules<Case, Outcome> = [holds: (what: Case) => unknown, outcome: Outcome][];

export const decide = <Case, Outcome>(rules: Rules<Case, Outcome>, what: Case): Outcome | undefined =>
  rules.find(([holds]) => holds(what))?.[1];
