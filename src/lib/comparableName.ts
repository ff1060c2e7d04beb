/** A name as it is looked for: whatever its letter case, and whether "ü" is stored as one character or, as macOS does, as two. */
export function comparableName(name: string): string {
  return name.normalize().toLowerCase();
}
