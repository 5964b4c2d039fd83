/*
 * Keeps the messages between students and teachers about arranged lessons, and lets a student
 * read, add and delete them. The messages of all lessons lie in one shared list and are told apart
 * by `lesson`. Before a route shows or changes any, it looks the lesson up with `arrangedOf` for
 * this request and refuses if there is none.
 */
import { type Context, Hono } from 'hono';
import { fail, HOUR, ok, seconds, seed, timeOf } from '../kit';
import { arrangedOf, teacherFor } from './arranged';

interface Question {
  id: number;
  lesson: number;
  /** 0 the student's own, 1 the teacher's. */
  belong: number;
  chat_content: string;
  created_at: number;
  img_url: { file_name: string; file_url: string }[];
  /** The name of a file that comes with it. */
  handout?: string;
}

/**
 * The question is 26 hours old and the answer 25, so the list runs from old to new, as it does
 * when `save` appends to it.
 */
const records = seed(() => ({
  list: [
    { belong: 0, chat_content: '老师好，这节课能多练一些第二部分的话题卡吗？' },
    { belong: 1, chat_content: '可以。请先看一下这份清单，选三个最没把握的话题。', handout: '口语话题清单.pdf' },
  ].map(
    (question, index): Question => ({
      id: index + 1,
      lesson: 8001,
      created_at: seconds() - (26 - index) * HOUR,
      img_url: [],
      ...question,
    }),
  ),
}));

const ownLesson = (c: Context) => arrangedOf(c, c.req.param('id'));

/** What students ask their teachers about arranged lessons. */
export const questions = new Hono()
  .get('/api/app/arrange/chatList/:id', (c) => {
    const lesson = ownLesson(c);
    if (!lesson) return fail(201, '没有找到这节课');
    // Opening the conversation is what marks the lesson as read, so this GET changes data.
    lesson.isRead = true;
    const { avatar: teacher_avatar, real_name: teacher_name } = teacherFor(lesson);
    // Every handout leads to the same file; only the name shown differs.
    const file_url = new URL('/demo/handout.pdf', c.req.url).href;
    return ok({
      base_info: { teacher_avatar, teacher_name, course_time: timeOf(lesson.start) },
      communicate: records.list
        .filter((question) => question.lesson === lesson.id)
        .map(({ handout, ...question }) => ({
          ...question,
          teacher_name,
          file: handout ? [{ file_name: handout, file_url }] : [],
        })),
    });
  })
  .post('/api/app/arrange/chatList/save/:id', async (c) => {
    const lesson = ownLesson(c);
    if (!lesson) return fail(201, '没有找到这节课');
    const { chat_content, img_url } = await c.req.json();
    // Ids rise along the list, so the last one is the highest. An empty list starts again at 1.
    const id = (records.list.at(-1)?.id ?? 0) + 1;
    // `belong` is set here and not taken from the body, so what comes in by this route is the
    // student's.
    const question = { id, lesson: lesson.id, belong: 0, chat_content, created_at: seconds() };
    // The pictures arrive as JSON text. It is parsed before the push, so text that cannot be read
    // leaves the list as it was.
    records.list.push({ ...question, img_url: JSON.parse(img_url) });
    return ok();
  })
  .delete('/api/app/arrange/chatList/delete/:id', (c) => {
    const question = records.list.find(({ id }) => id === Number(c.req.param('id')));
    // An unknown id fails the first test, so `question.lesson` is read only from a message that
    // exists. The teacher's messages and those of lessons not found for this user get the same
    // answer.
    if (question?.belong !== 0 || !arrangedOf(c, question.lesson)) return fail(201, '没有找到这条消息');
    records.list = records.list.filter((other) => other !== question);
    return ok();
  });
