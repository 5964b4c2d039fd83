/*
 * Takes an exam through a reload, a step back and the handing in, and then hands in another one
 * while a picture is still being uploaded. The first shows that the place reached is kept, the
 * second that the handing in waits for the picture.
 */
import assert from 'node:assert/strict';
import { button, choosePictures, journey, logIn, picture, press, seeHome, seePicture, type } from './journey';
import { hear, hold } from './waiting';

journey('an exam goes on after a reload, is handed in once, and is marked in the list', async ({ page }) => {
  await page.goto('/login');
  await logIn(page);
  await seeHome(page);
  await page.goto('/practise_exam_mine');
  await button(page, '参加考试').first().click();
  await press(page, '进入考试');
  await page.getByText('一、基础知识').click();
  await page.getByText('素质教育面向全体学生').click();
  await page.getByText('2/17').waitFor();

  await page.reload();
  await page.getByText('2/17').waitFor();
  await page.goBack();
  await press(page, '进入考试');
  await page.getByText('2/17').waitFor();
  await press(page, '交卷');
  // One of the 17 questions was answered, which leaves 16. The 2/17 above is thus the place
  // reached and not a count of answers.
  await page.getByText('还有16道题未做，确认交卷吗？').waitFor();
  await press(page, '确定');
  await button(page, '重新考试').waitFor();
  assert.match(page.url(), /practise_exam_report/);

  // Two steps lead from the report over the exam's own page to the list, so the report has taken
  // the place of the questions in the history.
  await page.goBack();
  await page.goBack();
  await page.getByText('未通过').waitFor();
  // Beside the exam that was passed before.
  await button(page, '查看详情').nth(1).waitFor();
});

journey('a picture that is still on its way is handed in with its answer', async ({ page }) => {
  await page.goto('/login');
  await logIn(page);
  await seeHome(page);
  await page.goto('/practise_exam_detail?id=1');
  await press(page, '进入考试');
  await page.getByText('一、基础知识').click();
  await press(page, '答题卡');
  await press(page, '第17题 未作答');
  await type(page, '答案', '见图');
  const release = await hold(page, '**/api/app/public/images');
  await choosePictures(page, '从手机相册选择', picture('red'));
  // Pressed while the upload is held, so the page has to speak of the picture before it asks for
  // the confirmation.
  await press(page, '交卷');
  await hear(page, '正在上传图片');
  release();
  await press(page, '确定');
  await press(page, '查看试卷');
  await press(page, '答题卡');
  await press(page, '第17题 待批阅');
  await seePicture(page, 1);
});
