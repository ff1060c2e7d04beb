import { join } from 'node:path';
import type { Result } from '../../src/types/results';
import type { Host } from '../context';
import { openDesignFile } from './designFile';

/** Keeps the layouts and cover designs that the user saved, for all projects. What a record holds is the pages' business. */
export function registerDesigns({ bridge, folders, log }: Host): void {
  const templates = openDesignFile(
    { path: join(folders.userData, 'custom-templates.json'), content: 'layouts', lists: { templates: 1, pageTemplates: 2 } },
    log,
  );
  const covers = openDesignFile({ path: join(folders.userData, 'cover-presets.json'), content: 'cover designs', lists: { presets: 1 } }, log);

  bridge.handle('templates:loadCustom', () => templates.load() ?? { version: 1, templates: [] });
  bridge.handle('templates:saveCustom', (_page, template) => asTemplate(templates.save('templates', template)));
  bridge.handle('templates:deleteCustom', (_page, id) => templates.remove('templates', id));
  bridge.handle('templates:renameCustom', (_page, id, name) =>
    asTemplate(templates.rename('templates', id, name, { notFound: 'Template not found', noFile: 'No templates file exists' })),
  );
  bridge.handle('templates:saveCustomPage', (_page, template) => asTemplate(templates.save('pageTemplates', template)));
  bridge.handle('templates:deleteCustomPage', (_page, id) => templates.remove('pageTemplates', id));
  bridge.handle('templates:renameCustomPage', (_page, id, name) =>
    asTemplate(templates.rename('pageTemplates', id, name, { notFound: 'Page template not found' })),
  );

  bridge.handle('coverPresets:load', () => covers.load() ?? { version: 1, presets: [] });
  bridge.handle('coverPresets:save', (_page, preset) => {
    const answer = covers.save('presets', preset);
    return answer.success ? { success: true, preset: answer.design } : answer;
  });
  bridge.handle('coverPresets:delete', (_page, id) => covers.remove('presets', id));
}

function asTemplate<Template>(answer: Result<{ design: Template }>): Result<{ template: Template }> {
  return answer.success ? { success: true, template: answer.design } : answer;
}
