import { beforeEach } from 'vitest';
import '../src/ui/theme.css';
import { hostAnswers } from './hostAnswers';

// the file before this one had the same storage; what it set there would be this one's settings
localStorage.clear();
sessionStorage.clear();

beforeEach(() => {
  hostAnswers();
});
