/*
 * Lets a new member of a group publish a post with a picture, like it, comment on it and delete
 * it. The reload in between shows that the like and the comment do not live in the page's memory
 * alone.
 */
import { button, journey, logIn, press, type } from './journey';

const picture = {
  name: 'cat.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(
    '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"><rect width="9" height="9"/></svg>',
  ),
};

journey('a student joins a group and writes there, and a reload changes nothing', async ({ page }) => {
  await page.goto('/home?screen=community');
  await press(page, '编程新手村');
  await press(page, '加入');
  await logIn(page);
  await press(page, '加入');
  await press(page, '发布帖子');
  // Awaited before the press that opens it, or the event could pass unheard.
  const chooser = page.waitForEvent('filechooser');
  await press(page, '选择图片');
  await (await chooser).setFiles(picture);
  await type(page, '帖子标题不超过100字', '我的第一个程序');
  await type(page, '描述一下分享内容...', '终于不报错了！');
  await button(page, '发布').dblclick();

  await press(page, '最新');
  await press(page, '终于不报错了！');
  await press(page, '点赞 0');
  await press(page, '评论 0');
  await type(page, '说点什么吧...', '晚上贴代码');
  await press(page, '发送');
  await button(page, '林晓雨：晚上贴代码').waitFor();
  await page.reload();
  await page.getByText('林晓雨：晚上贴代码').waitFor();
  await button(page, '点赞 1').waitFor();

  await press(page, '更多');
  await press(page, '删除');
  await press(page, '确定');
  await page.waitForURL('**/community_group_detail?id=103');
  await page.goto('/my_community');
  // Another post is awaited first, because in a list that is still loading the deleted one would
  // be absent anyway.
  await page.getByText('我的四级听力提分笔记').waitFor();
  await page.getByText('我的第一个程序').waitFor({ state: 'detached' });
});
