import type { ProofVersion } from '../../types/proofs';
import type { CommentChange } from '../comments/commentChanges';

/** Where a version can be seen; undefined once its pages are gone. */
export function versionAddress(
  { version, is_current, s3_path }: Pick<ProofVersion, 'version' | 'is_current' | 's3_path'>,
  proofAddress: string | undefined,
): string | undefined {
  if (!proofAddress || is_current) return proofAddress;
  return s3_path ? `${proofAddress}${proofAddress.includes('?') ? '&' : '?'}kswp_version=${version}` : undefined;
}

/** Takes over a comment that was written or answered in the editor. */
export function withCommentChange(versions: readonly ProofVersion[], { comment, isNew }: CommentChange): readonly ProofVersion[] {
  return versions.map(version => {
    const { comments } = version;
    if (!comments) return version;
    const isKnown = comments.some(({ id }) => id === comment.id);
    if (isKnown) return { ...version, comments: comments.map(known => (known.id === comment.id ? { ...known, ...comment } : known)) };
    if (!isNew || version.version !== comment.version_number) return version;
    return { ...version, comments: [...comments, comment], comment_count: comments.length + 1 };
  });
}
