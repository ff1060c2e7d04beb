/** Keeps both ends of a long path, which tell the disk and the project. */
export function shortenPath(path: string): string {
  return path.length <= 45 ? path : `${path.slice(0, 20)}...${path.slice(-22)}`;
}
