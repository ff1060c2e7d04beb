import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { AsyncEntry } from '@napi-rs/keyring';

/** Encrypts what nobody else on this machine shall read. The key lies in the system's own keeper of secrets. */
export interface Secrets {
  /** False without such a keeper, or while it is locked: then nothing secret may be written down. */
  readonly isAvailable: boolean;
  encrypt(text: string): Buffer;
  /** Fails when the key is another one now, or the bytes were changed. */
  decrypt(bytes: Buffer): string;
}

/** The system may ask the user to unlock its keeper, so this can take as long as the user does. */
export async function openSecrets(program: string): Promise<Secrets> {
  const key = await readKey(program).catch(() => null);
  const known = (): Buffer => {
    if (!key) throw new Error("The system's keeper of secrets is not available.");
    return key;
  };
  return {
    isAvailable: key !== null,
    encrypt(text) {
      const nonce = randomBytes(nonceBytes);
      const cipher = createCipheriv('aes-256-gcm', known(), nonce);
      const encrypted = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
      return Buffer.concat([nonce, cipher.getAuthTag(), encrypted]);
    },
    decrypt(bytes) {
      const decipher = createDecipheriv('aes-256-gcm', known(), bytes.subarray(0, nonceBytes));
      decipher.setAuthTag(bytes.subarray(nonceBytes, nonceBytes + tagBytes));
      return Buffer.concat([decipher.update(bytes.subarray(nonceBytes + tagBytes)), decipher.final()]).toString('utf8');
    },
  };
}

const [nonceBytes, tagBytes, keyBytes] = [12, 16, 32];

/** Only the key lies there: Windows keeps 2,560 bytes at most, too few for tokens. */
async function readKey(program: string): Promise<Buffer | null> {
  const entry = await keeperEntry(program, 'secret-key');
  let stored = await entry.getPassword();
  if (!stored) {
    await entry.setPassword(randomBytes(keyBytes).toString('base64'));
    stored = await entry.getPassword(); // what can't be read again is no use at the next start
  }
  const key = Buffer.from(stored ?? '', 'base64');
  return key.length === keyBytes ? key : null;
}

/** An entry of the system's keeper itself. */
export async function keeperEntry(program: string, name: string): Promise<AsyncEntry> {
  const { AsyncEntry: Entry } = await import('@napi-rs/keyring'); // only now: it would hold up every start
  return new Entry(program, name, { linux: { store: 'secret-service' } });
}
