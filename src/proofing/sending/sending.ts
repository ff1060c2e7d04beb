import { openAuthDialog, refreshAccount, signedInUser } from '../../account/account';
import { counted } from '../../lib/counted';
import { messageOf } from '../../lib/errors';
import { hostBridge } from '../../lib/hostBridge';
import { notify } from '../../lib/notify';
import { numberSpreads } from '../../lib/spreads/numberSpreads';
import { spreadHasContent } from '../../lib/spreads/spreads';
import { timeId } from '../../lib/timeId';
import { imageSpreadNumberMap, photosById } from '../../project/derived';
import { findMissingPhotos } from '../../project/photoFiles/missingPhotos';
import type { ProjectSession } from '../../project/projectSession';
import type { ProjectStore } from '../../project/projectStore';
import { ask, cancelButton, okButton, openDialog } from '../../project/questions';
import { spreadPicture } from '../../spread/spreadPicture';
import type { Project } from '../../types/openProject';
import type { ProofSpreadMapping } from '../../types/project';
import type { ProofSummary, ProofUpload } from '../../types/proofs';
import { type LoadProofs, orProblem, problemText } from '../loadProofs';
import { rememberOwner } from '../proofOwner';
import type { ProofDraft, ProofingStore } from '../proofingState';
import { type MissingPhoto, type PageJob, pageNames } from './pageJob';
import { paintInWorkers } from './paintInWorkers';

/** A proof on its way to the client, as the dialog shows it. */
export interface Sending {
  /** Higher than that of any sending before. */
  id: number;
  status: 'exporting' | 'ready' | 'uploading' | 'creating' | 'complete' | 'error';
  /** The proof that gets a new version; null: a new one is made. */
  target: ProofTarget | null;
  progress: { current: number; total: number } | null;
  error: string | null;
  /** The pages are with the service: only the last step has to be done again. */
  canRetry: boolean;
  /** What the client will not see. */
  missing: readonly MissingPhoto[];
  versionNumber?: number | undefined;
  /** The proof is there, but not all went as wished: what the photographer has to do for the client. */
  mailProblem?: string | undefined;
}

export interface ProofTarget {
  proofId: number;
  clientName: string;
  clientEmail: string;
}

interface Needs {
  store: ProjectStore;
  session: Pick<ProjectSession, 'save' | 'filePath'>;
  state: ProofingStore;
  loadProofs: LoadProofs;
  paint?: typeof paintInWorkers;
}

/** What belongs to the present sending and isn't shown. */
interface Work {
  id: number;
  /** Whose pages and proofs these are. */
  user: string | undefined;
  job: PageJob;
  /** Which number each spread has in this proof. */
  mapping: ProofSpreadMapping;
  arePagesReady: boolean;
  folder: string | null;
  end: AbortController;
}

/** A creation that got no answer: it may have succeeded all the same. */
interface Unanswered {
  user: string | undefined;
  /** Proofs that were there before; of a revised one its version. */
  before: ReadonlyMap<number, number>;
  target: ProofTarget | null;
  clientEmail: string;
  mapping: ProofSpreadMapping;
}

const closeMs = 2000;
const mailMissing = 'The proof was created, but its email could not be sent. Please send your client the link from your dashboard.';

/** Turns the open book into pages, sends them, and has the service make a proof of them, or a new version of the one that the project is linked to. */
export function createSender({ store, session, state, loadProofs, paint = paintInWorkers }: Needs) {
  let isStarting = false;
  let work: Work | null = null;
  let unanswered: Unanswered | null = null;
  /** The user is deciding whether to stop the upload: no client must get a mail meanwhile. */
  let stopQuestion: Promise<boolean> | null = null;

  function show(id: number, change: Partial<Sending>): void {
    state.setState(({ sending }) => (sending?.id === id ? { sending: { ...sending, ...change } } : {}));
  }

  /** Where the dialog is closed, a notice tells of it. */
  function showProblem(id: number, error: string): void {
    show(id, { status: 'error', error: problemText(error) });
    if (state.getState().sending?.id === id && !isDialogOpen()) notify('error', `The proof could not be created. ${problemText(error)}`, { durationMs: 10_000 });
  }

  function isDialogOpen(): boolean {
    return store.view.getState().dialog?.type === 'proofing';
  }

  /** The Proof button: checks what can be checked, opens the dialog, and paints the pages meanwhile. */
  async function startProofing(): Promise<void> {
    if (isStarting) return;
    if (isOnItsWay(state.getState().sending)) return notify('info', 'A proof is still on its way. Please wait until it is there.');
    isStarting = true;
    try {
      const target = await checkAll();
      if (target !== undefined) await prepare(target);
    } finally {
      isStarting = false;
    }
  }

  /** Undefined: no proof can be made now, and the user knows why. */
  async function checkAll(): Promise<ProofTarget | null | undefined> {
    if (!navigator.onLine) return refuse('You appear to be offline. Proofing requires an internet connection.');
    store.finishGestures();
    const { spreads } = store.project;
    const inside = spreads.filter(({ isCover }) => !isCover);
    if (inside.length === 0) return refuse('No spreads with images to export.', 'error');
    const photos = photosById(store.project);
    const empty = inside.flatMap((spread, index) => (spreadHasContent(spread, id => photos.has(id)) ? [] : [`Spread ${index + 1}`]));
    if (empty.length > 0) {
      const text = `The following spreads have no images:\n\n${empty.join(', ')}\n\nPlease fill or remove empty spreads before creating a proof.`;
      await ask(store, { title: 'Empty Spreads Found', text, buttons: [okButton] });
      return undefined;
    }
    const { problem, error } = await refreshAccount();
    if (problem === 'offline') return refuse(error ?? 'Your account can not be reached. Please try again.');
    if (problem === 'signedOut') {
      openAuthDialog();
      return refuse('Please sign in again to use proofing.');
    }
    return findTarget();
  }

  /** A project that is linked to a proof gets a new version of it, never a second proof. */
  async function findTarget(): Promise<ProofTarget | null | undefined> {
    if (linkedProofOf(store.project) === null && !unanswered) return null;
    const list = await loadProofs();
    if (list.error !== undefined) return refuse(problemText(list.error), 'error');
    await takeUpUnanswered(list.proofs);
    const linked = linkedProofOf(store.project);
    if (linked === null) return null;
    const proof = list.proofs.find(({ id }) => id === linked);
    if (proof) {
      const answer = await askWhoseBook(proof);
      if (answer === 'no') return undefined;
      return answer === 'new' ? null : { proofId: linked, clientName: proof.client_name, clientEmail: proof.client_email ?? '' };
    }
    const answer = await ask(store, {
      title: 'Create a New Proof?',
      text: "This project's proof is not in the account that you are signed in with. It may belong to another account, or have been deleted.\n\nA new proof takes its place in this project.",
      buttons: [cancelButton, { label: 'Create New Proof', answer: 'yes', isDefault: true }],
    });
    return answer === 'yes' ? null : undefined;
  }

  /** A copied project file still names the proof of the first one, whose client must not get the book of somebody else. */
  async function askWhoseBook({ id, client_name: name, client_email: email }: ProofSummary): Promise<'revise' | 'new' | 'no'> {
    const host = hostBridge();
    const { projectPath } = (await host.proofingGetMapping?.(id).catch(() => undefined)) ?? {};
    if (!projectPath || projectPath === session.filePath || !(await host.checkFileExists?.(projectPath))) return 'revise';
    return ask(store, {
      title: 'Is This Book for the Same Client?',
      text: `This project seems to be a copy. Its client proof belongs to ${name}${email ? ` (${email})` : ''} and was made from another project, which is still there:\n\n${projectPath}\n\nUpload a revision to send this book to ${name}. For another client, create a new proof.`,
      buttons: [cancelButton, { label: 'Upload Revision', answer: 'revise' }, { label: 'Create New Proof', answer: 'new', isDefault: true }],
    });
  }

  async function prepare(target: ProofTarget | null): Promise<void> {
    const id = timeId();
    const { project } = store;
    const mapping = numberSpreads(project.spreads);
    const total = 2 * project.spreads.length;
    work = { id, user: signedInUser(), job: jobOf(id, project, mapping, session.filePath), mapping, arePagesReady: false, folder: null, end: new AbortController() };
    state.setState({ sending: { id, target, status: 'exporting', progress: { current: 0, total }, error: null, canRetry: false, missing: [] } });
    openDialog(store, { type: 'proofing' });
    if (!state.getState().proofs) void loadProofs(); // the preview of the mail wears the studio's colours
    if (!(await mayUseCopies(store))) return cancel();
    const cleared = await orProblem(hostBridge().proofingClearStored?.({ sendingId: id }), 'Failed to prepare the pages');
    if (work?.id !== id) return;
    if (cleared.error !== undefined) return showProblem(id, cleared.error);
    if (await paintAll(work)) show(id, { status: 'ready', progress: null });
  }

  /** Answers whether all pages are with the host. */
  async function paintAll(own: Work): Promise<boolean> {
    const total = 2 * own.job.spreads.length;
    show(own.id, { status: 'exporting', progress: { current: 0, total } });
    try {
      const pages = await paint(own.job, current => show(own.id, { progress: { current, total } }), own.end.signal);
      if (!pages) return false;
      own.arePagesReady = true;
      show(own.id, { missing: pages.missing });
      const { fromCopies } = pages;
      if (fromCopies > 0) notify('info', `${counted(fromCopies, 'image')} used cached previews.`);
      return true;
    } catch (cause) {
      if (!own.end.signal.aborted) showProblem(own.id, messageOf(cause) || 'Export failed');
      return false;
    }
  }

  /** The dialog's main button. */
  async function send(): Promise<void> {
    const { draft, sending } = state.getState();
    const own = work;
    if (!own?.arePagesReady || !draft || sending?.id !== own.id) return;
    if (sending.status !== 'ready' && !(sending.status === 'error' && sending.canRetry)) return;
    if (own.user !== signedInUser()) {
      return show(own.id, { status: 'error', error: 'You are signed in with another account now. Please start this proof again.', canRetry: false });
    }
    store.view.setState({ isProofOnItsWay: true });
    try {
      own.folder ??= await upload(own, sending.target);
      if (own.folder === null || (await stopQuestion)) return;
      await create(own, sending.target, draft);
    } catch (cause) {
      showProblem(own.id, messageOf(cause) || 'Upload failed');
    } finally {
      store.view.setState({ isProofOnItsWay: false });
    }
  }

  /** Page by page into the folder that the service chose for the first one. Null when it failed. */
  async function upload(own: Work, target: ProofTarget | null): Promise<string | null> {
    const names = own.job.spreads.flatMap(pageNames);
    let folder: string | null = null;
    let isPaintedAgain = false;
    for (let index = 0; index < names.length; index++) {
      if (own.end.signal.aborted) return null;
      show(own.id, { status: 'uploading', error: null, progress: { current: index + 1, total: names.length } });
      const page: ProofUpload = {
        sendingId: own.id, filename: names[index]!, folder: folder ?? undefined, intent: target ? 'revision' : 'new_proof', proofId: target?.proofId,
      };
      const answer = await orProblem(hostBridge().proofingUploadStored?.(page), 'Upload failed');
      if (own.end.signal.aborted) return null;
      if (answer.error?.startsWith('No stored buffer') && !isPaintedAgain) {
        isPaintedAgain = true; // the host keeps pages for half an hour, and a mail may take longer to write
        if (!(await paintAll(own))) return null;
        index--;
      } else if (answer.error !== undefined) {
        showProblem(own.id, answer.error);
        return null;
      } else folder ??= answer.s3Path;
    }
    if (folder === null) showProblem(own.id, 'No pages were uploaded successfully.');
    return folder;
  }

  async function create(own: Work, target: ProofTarget | null, draft: ProofDraft): Promise<void> {
    const { spreads } = own.job;
    show(own.id, { status: 'creating', progress: null, error: null, canRetry: true });
    const list = await loadProofs();
    if (list.error !== undefined) return showProblem(own.id, list.error);
    const made = findUnanswered(list.proofs);
    if (made) {
      const [reached, wanted] = [made.client_email ?? '', draft.clientEmail.trim()];
      const isElsewhere = !target && reached.toLowerCase() !== wanted.toLowerCase();
      const mailProblem = isElsewhere ? `The first attempt had already sent this proof to ${reached}. ${wanted} got no email: please correct the address on your dashboard.` : undefined;
      return finish(own, target, { proofId: made.id, versionNumber: made.version_number, mailProblem });
    }

    unanswered = { user: own.user, before: versionsOf(list.proofs), target, clientEmail: draft.clientEmail.trim().toLowerCase(), mapping: own.mapping };
    const { ccPhotographer, emailSubject, emailBody } = draft;
    const pages = { s3Path: own.folder!, pageCount: 2 * spreads.length, hasCover: spreads.some(({ number }) => number === 0) };
    const mail = { ccPhotographer, emailSubject: emailSubject || undefined, emailBody: emailBody || undefined };
    if (target) {
      const answer = await orProblem(hostBridge().proofingReviseProof?.({ ...pages, ...mail, proofId: target.proofId, notifyClient: true }), 'Failed to upload revision');
      if (answer.error !== undefined) return showProblem(own.id, answer.error);
      return finish(own, target, { proofId: target.proofId, versionNumber: answer.versionNumber });
    }
    const { clientName, clientEmail, clientSecondaryEmail } = draft;
    const answer = await orProblem(hostBridge().proofingCreateProof?.({ ...pages, ...mail, clientName, clientEmail, clientSecondaryEmail, sendEmail: true }), 'Failed to create proof');
    if (answer.error !== undefined) return showProblem(own.id, answer.error);
    return finish(own, target, { proofId: answer.proofId, mailProblem: answer.emailSent === false ? mailMissing : undefined });
  }

  /** The proof that a creation without an answer has made. */
  function findUnanswered(proofs: readonly ProofSummary[]): ProofSummary | undefined {
    if (!unanswered || unanswered.user !== signedInUser()) return undefined;
    const { before, target, clientEmail } = unanswered;
    return target
      ? proofs.find(({ id, version_number }) => id === target.proofId && version_number > (before.get(id) ?? Infinity))
      : proofs.find(({ id, client_email }) => !before.has(id) && client_email?.toLowerCase() === clientEmail);
  }

  /** Its dialog was closed before anybody knew that the proof is there: the project is linked to it now. */
  async function takeUpUnanswered(proofs: readonly ProofSummary[]): Promise<void> {
    const made = findUnanswered(proofs);
    if (made) await link(made.id, unanswered!.mapping, unanswered!.before.get(made.id));
    unanswered = null;
  }

  async function finish(own: Work, target: ProofTarget | null, made: { proofId: number | undefined; versionNumber?: number | undefined; mailProblem?: string | undefined }): Promise<void> {
    const { versionNumber, mailProblem } = made;
    const earlierVersion = target && unanswered?.before.get(target.proofId);
    unanswered = null;
    const isSeen = isDialogOpen();
    show(own.id, { status: 'complete', error: null, canRetry: false, versionNumber, mailProblem });
    if (!isSeen) state.setState({ draft: null });
    work = null;
    void hostBridge().proofingClearStored?.({ sendingId: own.id });
    if (made.proofId !== undefined) await link(made.proofId, own.mapping, earlierVersion);
    void loadProofs();
    if (!isSeen && mailProblem) notify('warning', mailProblem, { durationMs: 30_000 });
    else if (!isSeen) notify('success', target ? 'The revision was uploaded.' : 'The proof was created.', { durationMs: 6000 });
    if (isSeen && !mailProblem) setTimeout(() => state.getState().sending?.id === own.id && close(), closeMs);
  }

  /** Written at once: without it the client's comments would find no spreads. */
  async function link(proofId: number, proofSpreadMapping: ProofSpreadMapping, earlierVersion?: number | null): Promise<void> {
    rememberOwner(proofId, signedInUser());
    store.adjust(project => {
      const { earlierProofMappings: earlier, proofSpreadMapping: last } = project;
      const isRevised = linkedProofOf(project) === proofId && earlierVersion && last;
      return { ...project, linkedProofId: proofId, proofSpreadMapping, earlierProofMappings: isRevised ? { ...earlier, [earlierVersion]: last } : null };
    }, { unsaved: true });
    await session.save();
    if (session.filePath) void hostBridge().proofingSetMapping?.(proofId, session.filePath);
  }

  function close(): void {
    if (state.getState().sending?.status === 'complete') state.setState({ draft: null });
    if (isDialogOpen()) store.view.setState({ dialog: null });
  }

  /** The dialog is closed. Pages that are being painted or wait are dropped; what the service is doing already goes on. */
  async function cancel(): Promise<void> {
    if (state.getState().sending?.status === 'uploading') {
      stopQuestion ??= mayCancelUpload(store).finally(() => (stopQuestion = null));
      if (!(await stopQuestion)) return;
    }
    const status = state.getState().sending?.status;
    close();
    if (status === 'creating' || status === 'complete') return;
    stop();
  }

  /** Nothing is painted or uploaded any more. */
  function stop(): void {
    const own = work;
    if (!own) return;
    work = null;
    own.end.abort();
    state.setState({ sending: null });
    void hostBridge().proofingClearStored?.({ sendingId: own.id });
  }

  return { startProofing, send, cancel, stop };
}

function isOnItsWay(sending: Sending | null): boolean {
  return sending?.status === 'uploading' || sending?.status === 'creating';
}

export function linkedProofOf({ linkedProofId }: Pick<Project, 'linkedProofId'>): number | null {
  const id = Number(linkedProofId);
  return id > 0 ? id : null;
}

function versionsOf(proofs: readonly ProofSummary[]): ReadonlyMap<number, number> {
  return new Map(proofs.map(({ id, version_number }) => [id, version_number]));
}

function refuse(text: string, kind: 'info' | 'error' = 'info'): undefined {
  notify(kind, text, { durationMs: 6000 });
}

function jobOf(sendingId: number, project: Project, mapping: ProofSpreadMapping, filePath: string | null): PageJob {
  return {
    sendingId,
    bleedPt: 72 * project.projectBleed,
    projectFolder: filePath && filePath.replace(/[\\/][^\\/]*$/, ''),
    spreads: project.spreads.map(spread => ({ picture: spreadPicture(project, spread), number: mapping[spread.id]! })),
  };
}

/** Photos whose drive is absent can be drawn from their previews. */
async function mayUseCopies(store: ProjectStore): Promise<boolean> {
  const placed = imageSpreadNumberMap(store.project);
  const count = (await findMissingPhotos(store, { quiet: true }))?.filter(({ id }) => placed.has(id)).length ?? 0;
  if (count === 0) return true;
  const answer = await ask(store, {
    title: 'Some Original Images Are Unavailable',
    text: `${count} original image ${count === 1 ? 'file' : 'files'} can't be found (the drive may be disconnected).\n\nProofing will use cached images instead — quality may vary slightly for some images.\n\nTo export at full quality, reconnect your original files.`,
    buttons: [cancelButton, { label: 'Continue', answer: 'yes', isDefault: true }],
  });
  return answer === 'yes';
}

async function mayCancelUpload(store: ProjectStore): Promise<boolean> {
  const answer = await ask(store, {
    title: 'Cancel Upload?',
    text: 'Upload is in progress. Are you sure you want to cancel? Uploaded pages will need to be re-uploaded.',
    buttons: [{ label: 'Continue Upload', answer: 'no', isDefault: true }, { label: 'Cancel Upload', answer: 'yes' }],
  });
  return answer === 'yes';
}
