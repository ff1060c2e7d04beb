import { Hash } from 'lucide-react';
import { toggleImageNumbers, useImageNumbersOn } from '../../settings/imageNumbers';
import type { SettingsSection } from '../sections';

export const proofingSettings: SettingsSection = {
  key: 'proofing',
  title: 'Proofing Settings',
  words: 'proofing, proofs, image numbering, numbers, client review',
  rows: [
    {
      kind: 'switch',
      label: 'Image Numbering (N)',
      icon: <Hash />,
      value: { useValue: useImageNumbersOn, set: toggleImageNumbers },
      hint: 'Show/hide proofing numbers',
    },
  ],
};
