import { isText, paragraphsOf } from './paragraphs';

test.each<[string, boolean, string[]]>([
  ['纯文字', true, ['纯文字']],
  ['A &amp; B&nbsp;&lt;C&gt; &#8212;&#x2014;&hellip; R&D', true, ['A & B\u00a0<C> ——… R&D']],
  ['<p>第一段，\n  <br/> 第二行<br></p>\n<p><br></p><P>第三段</P>', true, ['第一段，\n第二行', '\u00a0', '第三段']],
  // What follows needs a browser; until it has drawn the text, these stand in its place.
  ['<p style="color:red">红<b>字</b></p>', false, ['红字']],
  ['解 <math><mi>x</mi></math> 得&alpha;', false, ['解 得&alpha;']],
  ['<ul><li>一</li><li>二</li></ul><script>run()</script><!-- 注 -->', false, ['一', '二']],
  ['文字<a href="', false, ['文字']],
  ['文字<style>p{', false, ['文字']],
])('%s', (html, isOnlyText, paragraphs) => {
  expect(isText(html)).toBe(isOnlyText);
  expect(paragraphsOf(html)).toEqual(paragraphs);
});
