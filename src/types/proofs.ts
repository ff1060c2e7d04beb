/** Records of the proofing service, with the service's own field names. */

export interface ProofSummary {
  id: number;
  client_name: string;
  approval_status: string;
  /** Comments that wait for an answer. */
  pending_comments: number;
  version_number: number;
  /** Date text; may be empty. */
  modified_date: string;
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
