/*
 * Checks the address made for an article, an empty request and a search; a space becomes "%20" in
 * the path but "+" in the query.
 */
import { expect, test } from 'vitest';
import { helpArticleUrl } from './helpArticles';

test.each([
  [{ slug: 'cover editor/2', medium: 'cover_editor' }, '/cover%20editor%2F2?utm_source=app&utm_medium=cover_editor'],
  [{}, '?utm_source=app&utm_medium=in_app'],
  [{ query: 'white borders' }, '?utm_source=app&utm_medium=in_app&q=white+borders'],
])('%o opens %s', (request, address) => expect(helpArticleUrl('https://help.example', request)).toBe(`https://help.example${address}`));
