import { isFiniteNumber, isRecord, type UnknownRecord } from '../../src/lib/records';
import type { ProofComment, ProofSummary, ProofVersion } from '../../src/types/proofs';

/** What the screens read of a record, each with what stands in the place of a value of another kind. */
type Empties = Readonly<Record<string, string | number>>;

const inSummary: Empties = {
  client_name: '',
  client_email: '',
  client_secondary_email: '',
  approval_status: '',
  pending_comments: 0,
  version_number: 0,
  modified_date: '',
  proofing_url: '',
};
const inComment: Empties = { content: '', author_name: '', author_role: '', spread_number: 0, version_number: 0, created_at: '' };
const inVersion: Empties = { s3_path: '', page_count: 0, comment_count: 0, created_at: '' };

/** Undefined for what is no record with a number of its own. Fields that this version doesn't know are passed on. */
export function readSummary(value: unknown): ProofSummary | undefined {
  const proof = read<ProofSummary>(value, 'id', inSummary);
  if (proof && (proof.client_id ?? null) !== null) proof.client_id = Number(proof.client_id);
  return proof;
}

/** The service says "resolved" or "pending", or true or false. */
export function readComment(value: unknown): ProofComment | undefined {
  const comment = read<ProofComment>(value, 'id', inComment);
  const state: unknown = comment?.is_resolved;
  return comment && { ...comment, is_resolved: state === true || state === 'resolved' };
}

export function readVersion(value: unknown): ProofVersion | undefined {
  const version = read<ProofVersion>(value, 'version', inVersion);
  if (!version) return undefined;
  const { comments, ...rest } = version;
  return { ...rest, is_current: version.is_current === true, ...(Array.isArray(comments) && { comments: readList(comments, readComment) }) };
}

/** The records that can be read. */
export function readList<Item>(list: readonly unknown[], readItem: (value: unknown) => Item | undefined): Item[] {
  return list.map(readItem).filter(item => item !== undefined);
}

function read<Item>(value: unknown, idName: keyof Item & string, empties: Empties): Item | undefined {
  if (!isRecord(value)) return undefined;
  const id = numberIn(value[idName]);
  if (id === undefined) return undefined;
  const known = Object.entries(empties).map(([name, empty]) => [name, typeof empty === 'number' ? (numberIn(value[name]) ?? empty) : textIn(value[name])]);
  return { ...value, ...(Object.fromEntries(known) as UnknownRecord), [idName]: id } as Item;
}

/** Some services write their numbers as text. */
function numberIn(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return isFiniteNumber(number) ? number : undefined;
}

function textIn(value: unknown): string {
  return typeof value === 'string' ? value : '';
}
