import { Profiler } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { openBook, spread } from '../../test/book';
import { ProjectStoreContext } from '../project/useProject';
import { PhotoLibrary } from './photoLibrary/PhotoLibrary';
import { TemplatesTray } from './templates/TemplatesTray';

test('photos and layouts are drawn again only when the book changes in what they show', async () => {
  const store = openBook([spread('one', '2-0', ['a', 'b']), spread('two', '1-1', ['c'])]);
  const drawn: string[] = [];
  await render(
    <ProjectStoreContext value={store}>
      <Profiler id="photos" onRender={id => drawn.push(id)}>
        <PhotoLibrary />
      </Profiler>
      <Profiler id="layouts" onRender={id => drawn.push(id)}>
        <TemplatesTray />
      </Profiler>
    </ProjectStoreContext>,
  );
  await expect.poll(() => drawn.splice(0), { interval: 200 }).toEqual([]);

  store.change('Background', project => ({ ...project, backgroundColor: '#203040' }));
  store.change('Other spread', project => ({
    ...project,
    spreads: project.spreads.map(one => (one.id === 'two' ? { ...one, backgroundColor: '#405060' } : one)),
  }));
  await new Promise(requestAnimationFrame);
  expect(drawn).toEqual([]);

  store.showSpread('two');
  await expect.poll(() => drawn).toContain('layouts');
  expect(drawn).not.toContain('photos');
});
