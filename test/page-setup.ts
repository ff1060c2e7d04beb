import { beforeEach } from 'vitest';
import '../src/ui/theme.css';
import { hostAnswers } from './hostAnswers';

beforeEach(() => {
  hostAnswers();
});
