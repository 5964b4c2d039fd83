import { Hono } from 'hono';
import { fail, ok, takeCode, visitor } from '../kit';
import { courseOf } from './catalogue';
import { owns } from './enrolments';
import { pictures } from './pictures';

const landing = {
  background_image: pictures.posters.books,
  btn_title: '免费领取备考资料',
  land_page_attr: [
    { id: 1, type: 2, title: '姓名' },
    { id: 2, type: 1, title: '手机号' },
    { id: 3, type: 3, title: '想了解的内容' },
  ],
};

const about = `<div style="padding:15px"><h2>思途学堂</h2><p>十二年专注大学生学习：考研、四六级、考证，一站学完。</p>
  <p><img src="${pictures.banners.season}" style="width:100%"></p>
  <ul><li>全国 8 个校区</li><li>300 位专职老师</li><li>直播、录播、面授相结合</li></ul></div>`;

/** The pages of the school's campaigns, as far as they ask for anything. */
export const campaigns = new Hono()
  .get('/api/app/customTopic/:id', (c) => {
    const id = c.req.param('id');
    const course = courseOf(id);
    if (!course) return fail(201, '页面已下架');
    const info = { ...course, course_details: `<p>随书附赠：${course.title}</p>`, is_buy: owns(visitor(c), course) };
    return ok({
      course_name: course.title,
      video_id: id === '1' ? '176097676' : '',
      course_id: course.id,
      course: { info },
    });
  })
  .post('/api/app/activity2023/addActivity', () => ok())
  .get('/api/app/customPage/:id', () => ok({ name: '关于我们', content: about }))
  .get('/api/app/linkAttr/getLandPageDetail/:id', () => ok(landing))
  .post('/api/app/linkAttr/setTotal/:id/:channel', () => ok())
  .post('/api/app/linkAttr/add', async (c) => {
    const values: { type: number; content: string; code?: string }[] = JSON.parse((await c.req.json()).content);
    for (const { type, content, code = '' } of values) if (type === 1) takeCode(content, 'landPageChannelLink', code);
    return ok();
  });
