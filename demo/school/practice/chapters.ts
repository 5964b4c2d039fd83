import { type BankQuestion, chapters, questionOf } from './bank';

/** Ids of the tree: subject 1, its chapter 11, the chapter's section 111. */
export const tree = chapters.map(({ subject, parts }, s) => ({
  id: s + 1,
  name: subject,
  children: Object.entries(parts).map(([name, sections], c) => ({
    id: (s + 1) * 10 + c + 1,
    name,
    children: sections.map((section: string, n: number) => ({
      id: (s + 1) * 100 + (c + 1) * 10 + n + 1,
      name: section,
    })),
  })),
}));

export interface Node {
  id: number;
  name: string;
  children?: Node[];
}

const sectionsIn = (node: Node): string[] => (node.children ? node.children.flatMap(sectionsIn) : [node.name]);
const allNodes = (nodes: Node[]): Node[] => nodes.flatMap((node) => [node, ...allNodes(node.children ?? [])]);
export const nodeOf = (id: unknown) => allNodes(tree).find((node) => node.id === Number(id));
/** The subject among the values that a student practises for, whose ids have commas between them. */
export const subjectIn = (ids = '') => nodeOf(ids.split(',').find((id) => Number(id) < 10));
export const isIn = (node?: Node) => (question: BankQuestion) => !node || sectionsIn(node).includes(question.section);

/** Groups of a book, by knowledge point. */
export const grouped = (ids: number[]) =>
  allNodes(tree)
    .filter(({ children }) => children?.some((child) => !child.children))
    .map((node) => {
      const count = (inside: Node) => ids.filter((id) => isIn(inside)(questionOf(id) as BankQuestion)).length;
      const child = (node.children ?? []).map((inner) => ({ id: inner.id, name: inner.name, ques_num: count(inner) }));
      return { id: node.id, name: node.name, ques_num: count(node), child: child.filter(({ ques_num }) => ques_num) };
    })
    .filter(({ ques_num }) => ques_num > 0);
