import {sanitizeHtmlTags} from './sanitizeHtmlTags';

test.each([
  ['We are <b>closed</b> on Monday', 'We are closed on Monday'],
  ['Read <a\n  href="https://example.com">more</a>', 'Read more'],
  ['Fewer < than five', 'Fewer < than five'],
  ['An empty pair <> stays', 'An empty pair <> stays'],
  ['2 < 3 and 4 > 3', '2  3'],
  ['Tom &amp; Ann\n<br/>', 'Tom &amp; Ann\n'],
])('%j is shown as %j', (text, shown) => expect(sanitizeHtmlTags(text)).toBe(shown));
