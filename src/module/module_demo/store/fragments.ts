import { NativeAction } from '@common/host/NativeAction';

const picture = (name: string) => `<img src="${NativeAction.getBaseUrl()}pictures/${name}.svg">`;

const root = `<math xmlns="http://www.w3.org/1998/Math/MathML"><mi>x</mi><mo>=</mo><mfrac><mrow><mo>−</mo><mi>b</mi>
  <mo>±</mo><msqrt><msup><mi>b</mi><mn>2</mn></msup><mo>−</mo><mn>4</mn><mi>a</mi><mi>c</mi></msqrt></mrow>
  <mrow><mn>2</mn><mi>a</mi></mrow></mfrac></math>`;

/** What a school writes, and what should not harm when it gets into a text. */
export const fragments = (): Record<string, string> => ({
  纯文字: '下列词语中，没有错别字的一组是',
  段落: '<p>阅读下面的文字，完成第 1～3 题。</p><p>春天来了，<br>燕子也回来了&hellip;&hellip;</p>',
  图片: `<p>观察下面两幅图，说说它们的共同点。</p><p>${picture('news/reading')}</p><p>${picture('news/campus')}</p>`,
  公式: `<p>方程 <math><mi>a</mi><msup><mi>x</mi><mn>2</mn></msup><mo>+</mo><mi>b</mi><mi>x</mi><mo>+</mo><mi>c</mi>
    <mo>=</mo><mn>0</mn></math> 的解是：</p><p>${root}</p>`,
  表格: `<h3>开课安排</h3><table border="1" width="800" style="border-collapse:collapse"><tr><th>日期</th><th>内容</th>
    <th>老师</th></tr><tr><td>3月8日</td><td>函数、极限与连续</td><td>陈老师</td></tr><tr><td>3月15日</td>
    <td>导数与微分，含课后习题讲解</td><td>李老师</td></tr></table>`,
  列表: `<ol><li>带好准考证和<strong>身份证</strong>；</li><li>提前 <span style="color:#df1b1b">30 分钟</span>到场；</li>
    <li>详情见<a href="${NativeAction.getBaseUrl()}demo/chat">考试须知</a>。</li></ol>`,
  程序: `<p>求 1 到 100 的和：</p><pre><code>#include &lt;stdio.h&gt;
int main(void) {
    int sum = 0; for (int number = 1; number &lt;= 100; number++) sum += number; printf("%d", sum);
}</code></pre><p style="white-space:nowrap">运行后，屏幕上显示的就是从 1 加到 100 的结果，请在答题卡上写出这个数。</p>`,
  整屏: `<div style="min-height:50vh;background:#eef">封面占半个屏幕。</div><p>封面后面的内容。</p>`,
  只有高度: `<p><img height="300" src="${NativeAction.getBaseUrl()}pictures/news/reading.svg"></p>`,
  图中链接: `<p>点击图形看考试须知：</p><svg viewBox="0 0 300 60"><a xlink:href="${NativeAction.getBaseUrl()}demo/chat">
    <rect width="300" height="60" rx="8" fill="#dbe7ff"/><text x="110" y="36">考试须知</text></a></svg>`,
  视频: `<p>课程介绍：</p><video controls src="${NativeAction.getBaseUrl()}demo/lesson.mp4"></video>`,
  外来代码: `<p>这段文字带有脚本，不会运行。<img src="x" width="1" onerror="document.body.innerHTML = 'ran'"></p>
    <script>document.body.innerHTML = 'ran'</script><iframe src="${NativeAction.getBaseUrl()}"></iframe>
    <meta http-equiv="refresh" content="0;url=${NativeAction.getBaseUrl()}"><a href="javascript:alert(1)">链接</a>`,
  英文: '<p>Read the <b>passage</b>: how many <i>international</i> companies took part in the <u>competition</u> last year?</p>',
  滑动: `<ul style="height:60px;overflow-y:auto">${[1, 2, 3, 4, 5, 6].map((rule) => `<li>第 ${rule} 条考场规则</li>`).join('')}</ul>
    <div style="height:20px;margin:0 auto;overflow:hidden">只有第一行可见。<br>第二行藏在下面。</div>`,
  超出: `<div style="height:20px">这一段只有一行高，<br>内容却有三行。<p style="position:relative;top:20px">往下移过的一段，
    <span style="position:absolute;top:40px;left:0">和最后一行。</span></p></div>`,
  残缺: '<table><tr><td><b>这段文字没有写完，</b>后面的内容丢失了<!-- <a href="',
});
