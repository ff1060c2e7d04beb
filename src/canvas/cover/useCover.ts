import { useShallow } from 'zustand/react/shallow';
import { type CoverShape, defaultCoverConfig } from '../../lib/cover/coverGeometry';
import { findCover } from '../../lib/spreads/coverAndInside';
import { shapeOfCover } from '../../project/derived';
import { useProject } from '../../project/useProject';
import type { CoverConfig } from '../../types/cover';

export function useCoverConfig(): CoverConfig {
  return useProject(project => findCover(project)?.coverConfig) ?? defaultCoverConfig;
}

export function useCoverShape(): CoverShape {
  return useProject(useShallow(project => shapeOfCover(project)));
}
