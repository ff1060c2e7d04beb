import { createContext, useContext } from 'react';
import { useStore } from 'zustand';
import { onUserChange } from '../account/account';
import { numberSpreads } from '../lib/spreads/spreadNumber';
import type { ProjectSession } from '../project/projectSession';
import type { ProjectStore } from '../project/projectStore';
import { useProject } from '../project/useProject';
import { setImageNumbers } from '../settings/imageNumbers';
import { hostBridge } from '../window/hostBridge';
import { notify } from '../window/notify';
import { createComments } from './comments/comments';
import { followProofs } from './followProofs';
import { linkedProofOf } from './linkedProof';
import { createProofLoader } from './loadProofs';
import { createProofingState, nothingKnown, nothingWritten, type ProofingState } from './proofingState';
import { createSender } from './sending/sending';

export interface ProofingNeeds {
  store: ProjectStore;
  session: Pick<ProjectSession, 'save' | 'filePath' | 'openProject'>;
}

const lookAgainMs = 30_000;

export type Proofing = ReturnType<typeof createProofing>;

/** Client proofs of the open project: sending them, following them, and answering comments. */
export function createProofing({ store, session }: ProofingNeeds) {
  const state = createProofingState();
  const linkedProof = (): number | null => linkedProofOf(store.project);
  const loadProofs = createProofLoader(state);
  const sender = createSender({ store, session, state, loadProofs });
  const comments = createComments({ store, state, lookForUnanswered: sender.lookForUnanswered });

  /** The project goes on without the proof. */
  function unlink(): void {
    store.adjust(project => ({ ...project, linkedProofId: null, proofSpreadMapping: null }), { unsaved: true });
    notify('info', 'The linked proof was deleted. Project has been unlinked.', { durationMs: 6000, unasked: 'inTurn' });
    void session.save({ isUnasked: true });
  }

  /** Clients name photos by their numbers, so these come and go with the comments. */
  function toggleComments(): void {
    const areCommentsShown = !state.getState().areCommentsShown;
    state.setState({ areCommentsShown });
    setImageNumbers(areCommentsShown);
  }

  /** A proof that was linked by hand doesn't say which spread is which. It shows them as they stand now; from here on they may move. */
  function keepNumbers(): void {
    if (linkedProof() !== null && !store.project.proofSpreadMapping)
      store.adjust(project => ({ ...project, proofSpreadMapping: numberSpreads(project.spreads) }));
  }

  /** Follows the linked proof, if this build has client proofs, for as long as the editor is open. */
  function attach(): () => void {
    let stopFollowing: (() => void) | undefined;
    let isOver = false;

    function follow(): void {
      stopFollowing?.();
      keepNumbers();
      const proofId = linkedProof();
      stopFollowing = proofId === null ? undefined : followProofs({ proofId, loadProofs, loadComments: comments.load, onGone: unlink });
    }

    const stops: (() => void)[] = [];
    void hostBridge()
      .getProofingFeatureEnabled()
      .then(isEnabled => {
        if (!isEnabled || isOver) return;
        state.setState({ isEnabled });
        follow();
        void sender.lookForUnanswered();
        const looking = setInterval(() => void sender.lookForUnanswered(), lookAgainMs);
        stops.push(
          () => clearInterval(looking),
          store.state.subscribe(({ project }, { project: before }) => {
            if (linkedProofOf(project) === linkedProofOf(before)) return;
            state.setState({ comments: null, commentsProblem: null, ...nothingWritten });
            follow();
          }),
          onUserChange(() => {
            state.setState(nothingKnown);
            follow();
            void sender.lookForUnanswered();
          }),
        );
      });
    return () => {
      isOver = true;
      stopFollowing?.();
      for (const stop of stops) stop();
      sender.stop();
    };
  }

  return { store, session, state, loadProofs, comments, ...sender, toggleComments, attach };
}

export const ProofingContext = createContext<Proofing | null>(null);

export function useProofing(): Proofing {
  const proofing = useContext(ProofingContext);
  if (!proofing) throw new Error('No project is open around this component.');
  return proofing;
}

/** The project is linked to a proof, and its comments are switched on. */
export function useHasComments(): boolean {
  const isLinked = useProject(project => linkedProofOf(project) !== null);
  const isShown = useProofingState(({ isEnabled, areCommentsShown }) => isEnabled && areCommentsShown);
  return isLinked && isShown;
}

export function useProofingState<Selected>(select: (state: ProofingState) => Selected): Selected {
  return useStore(useProofing().state, select);
}
