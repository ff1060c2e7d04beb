import { afterEach, expect, test } from 'vitest';
import { hostAnswers } from '../../../test/hostAnswers';
import { getPageTemplatesByCount } from '../../lib/templates/pageTemplates';
import { writtenTemplates } from '../../settings/writtenTemplates';
import type { PageSide } from '../../types/templates';
import { onNotice } from '../../window/notify';
import { deleteQueued, deletionQueue, emptyQueue, toggleQueued } from './deletePageTemplates';

const notices: string[] = [];
afterEach(onNotice(({ text }) => void notices.push(text)));
afterEach(() => {
  notices.length = 0;
  emptyQueue();
});

test('queued templates go from the tables of their side and number of photos; what else a table holds by now stays', async () => {
  const written = new Map<string, string>();
  hostAnswers({
    readPageTemplates: async path => {
      const [, count, side] = /(\d)-(left|right)\.ts$/.exec(path)!;
      const templates = getPageTemplatesByCount('horizontal', side as PageSide, Number(count));
      return { success: true, templates: templates.map(template => (template === second ? { ...second, name: 'Just written' } : template)) };
    },
    writeFile: async (path, content) => {
      written.set(path, content);
      return path.includes('2-right') ? { success: false, error: 'The disk is full.' } : { success: true, path };
    },
  });
  const [first, second, third] = getPageTemplatesByCount('horizontal', 'left', 3);
  const pairs = getPageTemplatesByCount('horizontal', 'right', 2);
  for (const template of [first!, third!, ...pairs, second!, second!]) toggleQueued(template);
  notices.length = 0;
  await deleteQueued('horizontal');
  const [left, right] = ['3-left', '2-right'].map(name => written.get(`src/lib/templates/pages/horizontal/${name}.ts`)!);
  expect(written.size).toBe(2);
  expect([first, second, third].map(template => left!.includes(`'${template!.id}'`))).toEqual([false, true, false]);
  expect(left).toContain("'Just written'");
  expect(right).not.toContain('id:');
  expect(notices).toEqual(['Deleted 2 page template(s)', 'Reloading to apply changes...', `Failed to delete ${pairs.length} template(s)`]);
  expect(deletionQueue.getState().isDeleting).toBe(false);
  await expect.poll(() => writtenTemplates.getState().areNewer, { timeout: 3000 }).toBe(true);
});
