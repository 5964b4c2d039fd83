/*
 * Makes the pictures for a student's courses, lessons, exams and certificates. Four local
 * functions fix the measures of the icon families, and the menu bubble and the certificate card
 * are written as raw SVG. File icons come from the common pictures, so a file looks the same here
 * as it does there.
 */
import { badge, box, disc, grey, icon, type Picture, red, stack, stamp, svg, text, white } from '../draw';
import type { Pictures } from '../render';
import { pictures as common } from './common';

/**
 * The radius of 11 is half the height of 22, which turns both ends into half circles; change the
 * two together. The box keeps its width of 48 whatever the text, and the labels in use have three
 * characters, about 35 points at size 11.5.
 */
const button = (value: string, color: string) => stack(box(48, 22, color, 11), text(value, { size: 11.5 }));
/**
 * Leaves the colour out, so these icons take the default that icon itself has.
 */
const bar = (name: string) => icon(name, { size: 22, pad: 1 });
/**
 * The entries of the course menu. Without a colour an entry is grey; the chosen form passes red
 * and keeps everything else, so the row does not move when the choice changes.
 */
const choice = (name: string, color: string = grey.middle) => icon(name, { size: 18, pad: 0.5, color });
/**
 * Darker and one point larger than the icons of the row for a single course.
 */
const corner = (name: string) => icon(name, { size: 23, pad: 2, color: grey.dark });

/** The bubble behind the menu of list types, pointing at the button that opened it. */
const bubble: Picture = {
  width: 130,
  height: 146,
  content: `<path fill="#000" fill-opacity=".06" d="M12 10h90l7-9 7 9h2a10 10 0 0 1 10 10v114a10 10 0 0 1-10 10H12a10 10 0 0 1-10-10V20a10 10 0 0 1 10-10Z" transform="translate(0 2)"/>
    <path fill="${white}" stroke="#EEE" d="M12 10h90l7-8 7 8h2a9 9 0 0 1 9 9v113a9 9 0 0 1-9 9H12a9 9 0 0 1-9-9V19a9 9 0 0 1 9-9Z"/>`,
};

/** The card on which a certificate is handed over, with a ribbon at its top. */
const award: Picture = {
  width: 345,
  height: 359,
  content: `<rect y="34" width="345" height="325" rx="14" fill="${white}"/>
    <path fill="#FFF4D6" d="M14 34h317a14 14 0 0 1 14 14v66q-172.500 46-345 0V48a14 14 0 0 1 14-14Z"/>
    <path fill="#E8A317" d="m150 58-14 40 18-6 10 16 12-38Zm45 0 14 40-18-6-10 16-12-38Z"/>
    <circle cx="172.500" cy="40" r="36" fill="#F6C445"/><circle cx="172.500" cy="40" r="28" fill="none" stroke="${white}" stroke-width="2"/>
    <path fill="${white}" d="m172.500 22 5.300 11.200 12.300 1.600-9 8.500 2.300 12.200-10.900-6-10.900 6 2.300-12.200-9-8.500 12.300-1.600Z"/>`,
};

/**
 * The three hightlight_ entries repeat the three plain menu entries in red, so a new sign must be
 * entered in both groups. The two closing crosses in dark grey are the same drawing under two
 * keys. In study_lowershelf the box has the fill none and paints nothing; it is there to give the
 * picture its measure of 262 by 210 around the drawing.
 */
export const pictures: Pictures = {
  // Closing
  public_ic_upgrade_close: stack(icon('circle', { size: 25, color: white }), icon('x', { size: 10, color: white })),
  course_alert_close: icon('x', { size: 16, pad: 1, color: grey.dark }),
  study_close: icon('x', { size: 16, pad: 1, color: grey.dark }),

  // My courses and their menu
  course_calendar_icon: corner('calendar'),
  study_calendar: corner('calendar-event'),
  course_more_icon: corner('dots'),
  study_pop: badge(red, 'menu-2'),
  course_alter_icon: bubble,
  my_course: choice('book'),
  hide_course: choice('eye-off'),
  expire_course: choice('clock-x'),
  hightlight_my_course: choice('book', red),
  hightlight_hide_course: choice('eye-off', red),
  hightlight_expire_course: choice('clock-x', red),
  course_item_time: icon('clock', { size: 13, color: grey.light, stroke: 1.2 }),
  course_recover_from_hide: icon('eye', { size: [16, 13] }),
  course_ic_invalid: stamp('未购买', grey.light),
  study_lowershelf: stack(box(262, 210, 'none'), svg('course/off_shelf')),

  // What can be done with a course
  course_mark: bar('star'),
  course_detail: bar('file-info'),
  course_study: bar('qrcode'),
  study_hidden: bar('eye-off'),
  course_delete: bar('eye'),
  course_download: bar('download'),
  download_done: icon('circle-check', { size: 18, color: '#1FA463' }),
  qrcode_top: svg('study/scan'),

  // Lessons and exams
  play_back_icon: icon('player-play', { size: 14, pad: 1, color: red, filled: true }),
  calendar_time_icon: icon('clock', { size: 14, color: red, stroke: 1.2 }),
  calendar_more_icon: icon('chevron-down', { size: 16, pad: 2, color: grey.light }),
  file_pdf: common.ic_file_pdf,
  file_text: common.ic_file_txt,
  study_examLogo: stack(disc(28, '#FDECEC'), icon('writing', { size: 17, color: red })),
  study_checkExam: button('看报告', '#2F6FDB'),
  study_enterExamination: button('去考试', red),

  // Certificates
  certification_back_icon: award,
  certification_arrow_icon: icon('chevron-right', { size: [6, 10], color: grey.light }),
};
