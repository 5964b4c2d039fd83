import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { fail, ok, seed } from '../kit';

/** As much as many a school's server takes, in bytes. */
const LARGEST_PICTURE = 20_000_000;

const kept = seed(() => ({ files: [] as File[] }));

/** Keeps the files that came under a name of the form. */
async function keep(c: Context, name: string) {
  const form = await c.req.parseBody({ all: true });
  const files = [form[name]].flat().filter((part) => part instanceof File);
  if (files.some(({ type, size }) => type.startsWith('image/') && size > LARGEST_PICTURE)) {
    throw new HTTPException(200, { res: fail(201, '图片不能超过20M，请换一张') });
  }
  return files.map((file) => ({
    path: new URL(`/uploads/${kept.files.push(file)}`, c.req.url).href,
    originalName: file.name,
  }));
}

const keepOne = async (c: Context) => {
  const [file] = await keep(c, 'file');
  return file ? ok(file) : fail(201, '请选择文件');
};

/** What users send in is kept until the server ends. */
export const uploads = new Hono()
  .post('/api/app/public/img', keepOne)
  .post('/api/public/file', keepOne)
  .post('/api/app/public/images', async (c) => ok(await keep(c, 'file[]')))
  .get('/uploads/:number', async (c) => {
    const file = kept.files[Number(c.req.param('number')) - 1];
    if (!file) return c.notFound();
    // A still of a film, which nothing here can make.
    if (c.req.query('x-oss-process')?.startsWith('video/'))
      return c.redirect('/pictures/icons/filled/movie-999999.svg');
    // Anybody's file comes from the app's own address: it may be shown, but not run there.
    const headers = {
      'content-type': file.type,
      'content-security-policy': 'sandbox',
      'x-content-type-options': 'nosniff',
    };
    return c.body(await file.arrayBuffer(), 200, headers);
  });
