/** Whether there is a newer version of the program, as the version service says. */
export type UpdateCheckResult =
  | { updateAvailable: false; currentVersion: string; error: string }
  | ({ updateAvailable: boolean; currentVersion: string; latestVersion: string } & Announcement);

interface Announcement {
  /** Items between "|" or line breaks. */
  releaseNotes: string;
  /** What the maker wants to tell its users, as it was sent: see `acceptMessage`. */
  message: unknown;
}

/** Something that the maker tells its users once. */
export interface UpdateMessage {
  id: string;
  title: string;
  /** May hold line breaks. */
  body: string;
  cta_url?: string;
  cta_label?: string;
}
