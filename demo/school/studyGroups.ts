import { CourseTypeEnum } from '@common/enum/CourseType';
import { type Context, Hono } from 'hono';
import { renderSVG } from 'uqr';
import { ok } from '../kit';
import { toPng } from '../pictures';
import type { Course } from './catalogue';

/** A picture with the code of the school's page about its study groups. */
export const groupCode = (c: Context) => new URL('/demo/study-group.png', c.req.url).href;

/** The same for a course; empty where its students have no group. */
export const courseGroupCode = (c: Context, { course_type, hasGroup }: Course) =>
  hasGroup || course_type === CourseTypeEnum.BIG_CLASS ? groupCode(c) : '';

export const studyGroups = new Hono()
  .get('/api/app/stateSchool/class/qrcode/:id', (c) =>
    ok({ min_class_id: Number(c.req.param('id')), qrcode_title: '扫码加入班级学习群', qrcode_url: groupCode(c) }),
  )
  .get('/demo/study-group.png', (c) => {
    const code = renderSVG(new URL('/custom/5', c.req.url).href, { border: 2 });
    return c.body(new Uint8Array(toPng(code)), 200, { 'content-type': 'image/png' });
  });
