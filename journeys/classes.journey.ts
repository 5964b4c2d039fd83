/*
 * Follows a student into a class, through a request for leave and on to the course that the class
 * brings along, then reads a class notice through the app's own pages and once more after a
 * reload.
 */
import { journey, logIn, logInAs, press, type } from './journey';

journey('a student joins a class, asks for leave today, and studies what comes with it', async ({ page, school }) => {
  // Today's lesson begins four hours after the school's start, which may be tomorrow.
  await school.clock(new Date(Date.now() + 3.9 * 3_600_000));
  await page.goto('/classes');
  await page.getByRole('button', { name: '四级打卡互助班' }).click();
  await press(page, '免费领取');
  await logIn(page);
  await press(page, '免费领取');
  await press(page, '提交订单');
  await page.getByRole('link', { name: '我的班级' }).click();

  await press(page, '去请假');
  await type(page, '请输入请假原因', '感冒发烧');
  await press(page, '提交');
  await page.getByText('已请假').waitFor();

  await press(page, '班级课程');
  await page.getByRole('button', { name: '大学英语四级 30 天冲刺班' }).click();
  await page.getByText('仔细阅读').waitFor();
});

journey('what a class is told can be read again after a reload, and nobody else writes it', async ({ page }) => {
  // Title and content come from the address alone here, and the page must say that there is no
  // such notice instead of showing them.
  await page.goto('/my_annoucement_detail?title=停课通知&content=<a href="https://example.com">登记</a>');
  await page.getByText('公告不存在').waitFor();
  await logInAs(page, 1);
  await page.goto('/my_classes');
  await page.getByRole('button', { name: /班/ }).first().click();
  const news = '入班须知';
  await page.getByText(news).click();
  await page.waitForURL('/my_classes_annoucement?*');
  await page.getByRole('button', { name: news }).click();
  await page.waitForURL('/my_annoucement_detail?*');
  // Drops what the earlier pages held in memory, so the notice has to be found again without it.
  await page.reload();
  await page.getByRole('heading', { name: news }).waitFor();
});
