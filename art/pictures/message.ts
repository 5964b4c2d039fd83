/*
 * Kinds of messages as round badges of one size, told apart by colour and icon, plus two plain
 * signs for reading and links.
 */
import { badge, icon, red } from '../draw';
import type { Pictures } from '../render';

export const pictures: Pictures = {
  clear_read: icon('checks', { size: 16 }),
  ic_course: badge('#2F6FDB', 'book', { size: 44 }),
  ic_schedule: badge('#F2752F', 'calendar-time', { size: 44 }),
  ic_system: badge(red, 'bell', { size: 44 }),
  ic_order: badge('#1FA463', 'clipboard-list', { size: 44 }),
  ic_oto: badge('#8C62D9', 'users', { size: 44 }),
  ic_link: icon('link', { size: 14, color: red }),
};
