/*
 * Keeps the looks of the school's teachers and students and turns them into pictures. A look
 * describes the person together with two backdrop colours, which are split off before the person
 * is drawn and then painted behind. Teachers are also available without a backdrop, for pictures
 * that have a ground of their own.
 */
import type { Picture } from '../draw';
import { type Look, person } from '../person';
import { at, round } from './kit';

const brown = '#6B4636';
const silver = '#A9AFBA';
const tan: [string, string] = ['#F6CDA9', '#E3AC84'];

/**
 * ground fills the frame and halo the circle behind the person.
 */
export type Portrait = Look & { ground: string; halo: string };

/**
 * With satisfies, each look is checked and the names still remain known as literals. A Record
 * annotation would widen them to string, and teacher would then accept a misspelt name.
 */
const teacherLooks = {
  li: { hair: 'short', shirt: '#34507E', cut: 'suit', glasses: true, ground: '#CFE0FB', halo: '#E4EEFD' },
  wang: { hair: 'long', hairColor: brown, shirt: '#DF1B1B', cut: 'shirt', ground: '#FFD5D0', halo: '#FFE8E5' },
  zhang: { hair: 'swept', shirt: '#2E8B6B', cut: 'shirt', ground: '#C9EBDD', halo: '#E1F5ED' },
  chen: { hair: 'bun', shirt: '#6F54C6', cut: 'suit', tie: '#FFC94D', ground: '#DDD3F8', halo: '#EDE7FC' },
  liu: {
    hair: 'short',
    hairColor: silver,
    shirt: '#57606F',
    cut: 'suit',
    glasses: true,
    skin: tan,
    ground: '#E0E4EA',
    halo: '#EFF1F5',
  },
  zhao: { hair: 'bob', shirt: '#F2752F', ground: '#FFDCC2', halo: '#FFECDD' },
  sun: { hair: 'curly', hairColor: brown, shirt: '#16A5B8', cut: 'shirt', ground: '#C3EBF0', halo: '#DFF5F8' },
  zhou: { hair: 'straight', shirt: '#34507E', cut: 'suit', ground: '#FBE3B5', halo: '#FDF1D8' },
  wu: {
    hair: 'swept',
    hairColor: '#2A2630',
    shirt: '#B31212',
    cut: 'suit',
    tie: '#FFC94D',
    skin: tan,
    ground: '#FFD5D0',
    halo: '#FFE8E5',
  },
  zheng: { hair: 'ponytail', shirt: '#1FA463', cut: 'hood', ground: '#D2EDC8', halo: '#E8F6E2' },
  feng: {
    hair: 'bob',
    hairColor: brown,
    shirt: '#D6568A',
    cut: 'shirt',
    glasses: true,
    ground: '#FAD3E2',
    halo: '#FDE8F0',
  },
  he: { hair: 'short', shirt: '#2F6FDB', cut: 'hood', ground: '#CFE0FB', halo: '#E4EEFD' },
} satisfies Record<string, Portrait>;

/**
 * Hands the entry over whole, which the types allow because a Portrait is also a Look.
 */
export const teacher = (name: keyof typeof teacherLooks) => person(teacherLooks[name]);

/** Upright for the teachers' list; the middle square serves as an avatar. */
const portrait = ({ ground, halo, ...look }: Portrait): Picture => ({
  width: 276,
  height: 411,
  content: `<path fill="${ground}" d="M0 0h276v411H0Z"/><circle cx="138" cy="230" r="122" fill="${halo}"/>${at(-27, 81, round(person(look), 330))}`,
});

/**
 * The person goes in unscaled, so its drawing has to suit a frame of 100 by 100.
 */
export const student = ({ ground, halo, ...look }: Portrait): Picture => ({
  width: 100,
  height: 100,
  content: `<path fill="${ground}" d="M0 0h100v100H0Z"/><circle cx="50" cy="46" r="40" fill="${halo}"/>${person(look).content}`,
});

/**
 * The position gives the name: the first is student1, the last student8. Add new looks at the end,
 * since one put in between renames all that follow.
 */
const studentLooks: Portrait[] = [
  { hair: 'pigtails', shirt: '#F2752F', cut: 'hood', ground: '#FFDCC2', halo: '#FFECDD' },
  { hair: 'short', shirt: '#16A5B8', ground: '#C3EBF0', halo: '#DFF5F8' },
  { hair: 'ponytail', hairColor: brown, shirt: '#D6568A', ground: '#FAD3E2', halo: '#FDE8F0' },
  { hair: 'curly', shirt: '#1FA463', cut: 'hood', skin: tan, ground: '#D2EDC8', halo: '#E8F6E2' },
  { hair: 'bob', shirt: '#2F6FDB', cut: 'shirt', ground: '#CFE0FB', halo: '#E4EEFD' },
  { hair: 'swept', hairColor: brown, shirt: '#DF1B1B', cut: 'hood', glasses: true, ground: '#FFD5D0', halo: '#FFE8E5' },
  { hair: 'straight', shirt: '#6F54C6', ground: '#DDD3F8', halo: '#EDE7FC' },
  { hair: 'swept', shirt: '#E0A21B', cut: 'shirt', ground: '#FBE3B5', halo: '#FDF1D8' },
];

/**
 * Each person is scaled to 330, wider than the frame of 276, and moved by (276 - 330) / 2 = -27,
 * which trims both sides equally.
 */
export const teachers = Object.fromEntries(Object.entries(teacherLooks).map(([name, look]) => [name, portrait(look)]));
export const students = Object.fromEntries(studentLooks.map((look, index) => [`student${index + 1}`, student(look)]));
