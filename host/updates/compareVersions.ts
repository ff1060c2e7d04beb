/**
 * Negative when `a` is older than `b`, 0 when they count as the same. Three numbers count, and after them "-beta.2":
 * a version with such a label is older than the one without.
 */
export function compareVersions(a: string, b: string): number {
  const [mainA = '', labelA = ''] = a.split('-');
  const [mainB = '', labelB = ''] = b.split('-');
  const numbersA = mainA.split('.').map(Number);
  const numbersB = mainB.split('.').map(Number);
  for (let place = 0; place < 3; place++) {
    const [numberA = 0, numberB = 0] = [numbersA[place], numbersB[place]];
    if (numberA < numberB) return -1;
    if (numberA > numberB) return 1;
  }
  if (labelA && labelB) return labelA.localeCompare(labelB);
  return Number(labelA === '') - Number(labelB === '');
}
