import { availableParallelism } from 'node:os';
import sharp from 'sharp';
import type { ProofAnswer, ProofPage } from '../../src/types/proofs';
import type { AccountSession } from '../account/session';
import { config } from '../config';
import type { ColourProfiles, Dispose, Host } from '../context';
import { renderForExport } from '../images/render';
import { createWorkQueue } from '../workQueue';
import { createPageStore } from './pageStore';
import { registerProjectLinks } from './projectLinks';
import { createProofReader } from './readProofs';
import { createProofSender } from './sendProofs';
import { createServiceCalls } from './serviceCalls';
import { registerUnansweredProofs } from './unansweredProofs';
import { createWebRequest, isBucketHost, localConnection } from './webRequest';

interface Settings {
  enabled: boolean;
  apiBaseUrl: string;
  siteDomain: string;
  storageDomain: string;
  localCertificate?: string | undefined;
}

const ownSettings: Settings = { ...config.proofing, storageDomain: config.objectStorage.domain };

/** Client proofs: the program's side of the proofing service. Without the service's address every request is refused. */
export function registerProofing(host: Host, { ensureValidToken }: Pick<AccountSession, 'ensureValidToken'>, settings = ownSettings): Dispose {
  const { bridge, log, isPackaged, profiles, system } = host;
  const { enabled, apiBaseUrl, siteDomain, storageDomain, localCertificate } = settings;
  const isStorage = (hostname: string): boolean => isBucketHost(hostname, storageDomain);
  const serviceHost = URL.canParse(apiBaseUrl) ? new URL(apiBaseUrl).hostname : undefined;
  const request = createWebRequest({
    isAllowed: hostname => hostname === serviceHost || isStorage(hostname),
    log,
    connection: localCertificate ? localConnection(localCertificate) : undefined,
  });
  const service = createServiceCalls({ request, ensureValidToken, baseUrl: apiBaseUrl, log, isPackaged });
  const pages = createPageStore(log);
  const sender = createProofSender({ pages, service, encode: encodePage, profiles, isStorage, siteDomain, system, log });
  const reader = createProofReader(service);

  /** What a page sends is passed on as a record, whatever it is. */
  const ifEnabled =
    <Question, Answer extends object>(answer: (question: Question) => Promise<ProofAnswer<Answer>> | ProofAnswer<Answer>) =>
    (_page: unknown, question?: Question): Promise<ProofAnswer<Answer>> | ProofAnswer<Answer> =>
      enabled ? answer({ ...question } as Question) : { error: 'Proofing is not enabled' };

  bridge.handle('proofing:convertAndStore', ifEnabled(sender.convertAndStore));
  bridge.handle(
    'proofing:clearStored',
    ifEnabled(({ sendingId }: { sendingId: number }) => {
      pages.clear(sendingId);
      return { cleared: true as const };
    }),
  );
  bridge.handle('proofing:uploadStored', ifEnabled(sender.uploadStored));
  bridge.handle('proofing:createProof', ifEnabled(sender.createProof));
  bridge.handle('proofing:reviseProof', ifEnabled(sender.reviseProof));
  bridge.handle('proofing:listProofs', ifEnabled(reader.listProofs));
  bridge.handle('proofing:getVersions', ifEnabled(reader.getVersions));
  bridge.handle('proofing:getComments', ifEnabled(reader.getComments));
  bridge.handle('proofing:createComment', ifEnabled(reader.createComment));
  bridge.handle('proofing:resolveComment', ifEnabled(reader.resolveComment));
  bridge.handle('proofing:editComment', ifEnabled(reader.editComment));
  bridge.handle('proofing:deleteComment', ifEnabled(reader.deleteComment));
  registerProjectLinks(host);
  registerUnansweredProofs(host);
  return pages.dispose;
}

const encodeInTurn = createWorkQueue(availableParallelism());

/** Small, for the screen: pages are looked at, not printed. */
function encodePage({ pixelData, width, height, dpi }: ProofPage, { srgb }: ColourProfiles): Promise<Buffer> {
  return encodeInTurn(async () => {
    const image = sharp(pixelData, { raw: { width, height, channels: 4 } })
      .removeAlpha()
      .toColourspace('srgb');
    if (srgb.bytes) image.withIccProfile(srgb.path).withDensity(dpi || 300);
    return (await renderForExport(image.jpeg({ quality: 80, mozjpeg: true }))).data;
  });
}
