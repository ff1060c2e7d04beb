import { expect, test } from 'vitest';
import { cleanMessage, messageFor } from './message';

test.each([
  ['<p>Hi <b>you</b></p><script>alert(1)</script>', '<p>Hi <strong>you</strong></p>'],
  ['<h1 onclick="x()">Big</h1><img src=x onerror=x()>', '<p>Big</p>'],
  ['<p><a href="javascript:x()">a</a></p>', '<p>a</p>'],
])('%s becomes %s', (html, expected) => {
  expect(cleanMessage(html)).toBe(expected);
});

test("the client's name is text, never HTML", () => {
  expect(messageFor('<p>Hi {CLIENT_NAME}</p>', 'Emma & <Lucas> $$')).toBe('<p>Hi Emma &amp; &lt;Lucas&gt; $$</p>');
});
