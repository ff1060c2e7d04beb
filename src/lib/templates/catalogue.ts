import type { SpreadTemplate } from '../../types/templates';
import { gapFunctions } from './gapFunctions';
import { layouts as layouts1 } from './layouts/1-image';
import { layouts as layouts2 } from './layouts/2-image';
import { layouts as layouts3 } from './layouts/3-image';
import { layouts as layouts4 } from './layouts/4-image';
import { layouts as layouts5 } from './layouts/5-image';
import { layouts as layouts6 } from './layouts/6-image';
import { layouts as layouts7 } from './layouts/7-image';
import { layouts as layouts8 } from './layouts/8-image';
import { layouts as layouts9 } from './layouts/9-image';
import { layouts as layouts10 } from './layouts/10-image';
import { layouts as layouts11 } from './layouts/11-image';
import { layouts as layouts12 } from './layouts/12-image';
import { layouts as layouts13 } from './layouts/13-image';
import { layouts as layouts14 } from './layouts/14-image';
import { layouts as layouts15 } from './layouts/15-image';
import { layouts as layouts16 } from './layouts/16-image';
import { layouts as layouts17 } from './layouts/17-image';
import { layouts as layouts18 } from './layouts/18-image';
import { layouts as layouts19 } from './layouts/19-image';
import { layouts as layouts20 } from './layouts/20-image';
import { layouts as layouts21 } from './layouts/21-image';
import { layouts as layouts22 } from './layouts/22-image';
import { layouts as layouts23 } from './layouts/23-image';
import { layouts as layouts24 } from './layouts/24-image';
import { layouts as layouts25 } from './layouts/25-image';
import { layouts as layouts26 } from './layouts/26-image';

const blankTemplate: SpreadTemplate = { id: '__blank__', name: 'Blank', images: [], classification: ['ALL'] };

/** The built-in layouts by number of photos. Their ids stand in project files, so an id keeps its layout for good. */
export const spread1ImageTemplates = withGapFunctions(layouts1);
export const spread2ImageTemplates = withGapFunctions(layouts2);
export const spread3ImageTemplates = withGapFunctions(layouts3);
export const spread4ImageTemplates = withGapFunctions(layouts4);
export const spread5ImageTemplates = withGapFunctions(layouts5);
export const spread6ImageTemplates = withGapFunctions(layouts6);
export const spread7ImageTemplates = withGapFunctions(layouts7);
export const spread8ImageTemplates = withGapFunctions(layouts8);
export const spread9ImageTemplates = withGapFunctions(layouts9);
export const spread10ImageTemplates = withGapFunctions(layouts10);

/** All built-in spread layouts. Their order counts: several look-ups take the first that fits. */
export const allSpreadTemplates: readonly SpreadTemplate[] = [
  blankTemplate,
  ...spread1ImageTemplates,
  ...spread2ImageTemplates,
  ...spread3ImageTemplates,
  ...spread4ImageTemplates,
  ...spread5ImageTemplates,
  ...spread6ImageTemplates,
  ...spread7ImageTemplates,
  ...spread8ImageTemplates,
  ...spread9ImageTemplates,
  ...spread10ImageTemplates,
  ...layouts11,
  ...layouts12,
  ...layouts13,
  ...layouts14,
  ...layouts15,
  ...layouts16,
  ...layouts17,
  ...layouts18,
  ...layouts19,
  ...layouts20,
  ...layouts21,
  ...layouts22,
  ...layouts23,
  ...layouts24,
  ...layouts25,
  ...layouts26,
];

function withGapFunctions(layouts: readonly SpreadTemplate[]): readonly SpreadTemplate[] {
  return layouts.map(layout => {
    const adjustForGap = gapFunctions[layout.id];
    return adjustForGap ? { ...layout, adjustForGap } : layout;
  });
}
