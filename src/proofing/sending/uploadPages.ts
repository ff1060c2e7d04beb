import type { ProofAnswer, ProofUpload } from '../../types/proofs';
import { hostBridge } from '../../window/hostBridge';
import { orProblem } from '../loadProofs';
import { pageNames } from './pageJob';
import type { Work } from './work';

interface Upload {
  onPage(current: number, total: number): void;
  /** The host has dropped the pages. Answers whether they are there again. */
  paintAgain(): Promise<boolean>;
}

/** Sends page by page into the folder that the service chose for the first one. Undefined: it was stopped, or nothing could be painted. */
export async function uploadPages(
  { id, job, target, end: { signal } }: Pick<Work, 'id' | 'job' | 'target' | 'end'>,
  { onPage, paintAgain }: Upload,
): Promise<ProofAnswer<{ folder: string }> | undefined> {
  const names = job.spreads.flatMap(pageNames);
  let folder: string | undefined;
  let isPaintedAgain = false;
  for (let index = 0; index < names.length; index++) {
    if (signal.aborted) return undefined;
    onPage(index + 1, names.length);
    const page: ProofUpload = { sendingId: id, filename: names[index]!, folder, intent: target ? 'revision' : 'new_proof', proofId: target?.proofId };
    const answer = await orProblem(hostBridge().proofingUploadStored(page), 'Upload failed');
    if (signal.aborted) return undefined;
    if (answer.code === 'pageDropped' && !isPaintedAgain) {
      isPaintedAgain = true; // the host keeps pages for half an hour, and until they are sent
      if (!(await paintAgain())) return undefined;
      index--;
    } else if (answer.error !== undefined) return answer;
    else folder ??= answer.s3Path;
  }
  return folder === undefined ? { error: 'No pages were uploaded successfully.' } : { folder };
}
