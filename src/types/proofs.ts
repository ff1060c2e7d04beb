import type { ProofSpreadMapping } from './project';
import type { Problem } from './results';

/** Records of the proofing service, with the service's own field names. */

export interface ProofSummary {
  id: number;
  client_name: string;
  client_email?: string;
  client_secondary_email?: string;
  client_id?: number;
  approval_status: string;
  /** Comments that wait for an answer. */
  pending_comments: number;
  version_number: number;
  /** Date text; may be empty. */
  modified_date: string;
  /** Where the client sees it. */
  proofing_url?: string;
}

export interface ProofComment {
  id: number;
  content: string;
  author_name: string;
  author_role: 'client' | 'photographer';
  /** 0 is the cover. */
  spread_number: number;
  is_resolved: boolean;
  version_number: number;
  created_at: string;
}

export interface ProofVersion {
  version: number;
  is_current?: boolean;
  /** Where its pages lie; empty once they are gone. */
  s3_path?: string;
  page_count: number;
  comment_count: number;
  created_at?: string;
  comments?: ProofComment[];
}

/** How the photographer's mails look. */
export interface BrandColors {
  buttonColor: string;
  accentColor: string;
  backgroundColor: string | null;
  footerColor: string | null;
}

/** What the program asks for, or why it can't be had. `isRefused`: nothing was done, that much is certain. */
export type ProofAnswer<Answer extends object> = (Answer & { error?: undefined; code?: undefined }) | (Problem & { isRefused?: true });

export type ProofList = ProofAnswer<{
  proofs: ProofSummary[];
  /** The service sent no list, or records that can't be read: a proof that isn't here may be there all the same. */
  isIncomplete?: true;
  logoUrl: string;
  brandColors?: BrandColors;
}>;

/** A proof or revision that the service was asked to make, as long as nobody knows how that ended. */
export interface UnansweredProof extends OfSending {
  /** The account that asked. */
  user: string;
  /** In milliseconds since 1970. */
  askedAt: number;
  /** The proof that gets a new version; null: a new proof. */
  proofId: number | null;
  clientEmail: string;
  /** The proofs that were there before, with their versions. */
  versionsBefore: Readonly<Record<number, number>>;
  /** Which number each spread has in it. */
  mapping: ProofSpreadMapping;
}

/**
 * A proof on its way has an id, higher than that of any before it. The host's store of pages belongs to the latest:
 * what comes late for an earlier one changes nothing.
 */
export interface OfSending {
  sendingId: number;
}

export interface ProofPage extends OfSending {
  /** Red, green, blue and alpha of each pixel, row by row from the top. */
  pixelData: Uint8Array;
  width: number;
  height: number;
  /** "spread-007-L.jpg"; the cover is 000. */
  filename: string;
  /** Pixels per inch. */
  dpi?: number;
}

export interface ProofUpload extends OfSending {
  filename: string;
  /** Of the first page, for all that follow. */
  folder?: string | undefined;
  intent: 'new_proof' | 'revision';
  proofId?: number | undefined;
}

interface SentPages {
  s3Path: string;
  pageCount: number;
  hasCover: boolean;
  ccPhotographer: boolean;
  emailSubject?: string | undefined;
  emailBody?: string | undefined;
}

export interface NewProof extends SentPages {
  clientName: string;
  clientEmail: string;
  clientSecondaryEmail?: string | undefined;
  sendEmail: boolean;
}

export interface ProofRevision extends SentPages {
  proofId: number;
  notifyClient: boolean;
}

export interface CreatedProof {
  success: true;
  clientId?: unknown;
  pageId?: unknown;
  /** Missing when the service gave no id. */
  proofId?: number;
  proofingUrl?: string;
  /** False: the proof is there, but the client hasn't heard of it. */
  emailSent?: boolean;
}

export interface RevisedProof {
  success: true;
  versionNumber?: number;
  proofingUrl?: string;
}

/** Where the client proofs are on the web, and what else the account's dialogs lead to. */
export interface ServiceLinks {
  /** Proofs lie on subdomains of it. */
  proofingSiteDomain: string;
  proofingDashboardUrl: string;
  /** What this build has no address for is absent, and isn't shown. */
  terms?: string;
  privacy?: string;
  supportEmail?: string;
}
