import { createHash, createHmac, randomBytes } from 'node:crypto';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface PoolUser {
  sub: string;
  password: string;
  /** Only good for choosing another one. */
  isTemporary?: boolean;
  /** Its refresh token is no longer taken. */
  isRevoked?: boolean;
  resetCode?: string;
}

export interface UserPoolServer {
  /** What the program is told of it. */
  settings: { userPoolId: string; clientId: string; userPoolEndpoint: string };
  /** The operations that were asked for, in their order. */
  asked: string[];
  /** How long the tokens that it gives from now on are good. */
  tokenSeconds: number;
  close(): void;
}

type Parameters = Record<string, string>;

/** An identity service on this machine, for tests: sign-in by proof of the password, challenge of a temporary one, reset by code, refresh. */
export async function startUserPool(users: Record<string, PoolUser>): Promise<UserPoolServer> {
  const attempts = new Map<string, { name: string; key: Buffer }>();

  const operations: Record<string, (request: { [key: string]: unknown }) => unknown> = {
    InitiateAuth({ AuthFlow, AuthParameters }) {
      const { USERNAME: name = '', SRP_A = '', REFRESH_TOKEN = '' } = AuthParameters as Parameters;
      if (String(AuthFlow).includes('REFRESH')) {
        const owner = REFRESH_TOKEN.replace('refresh:', '');
        if (!users[owner] || users[owner].isRevoked) throw refusal('NotAuthorizedException', 'Refresh Token has been revoked');
        return { AuthenticationResult: tokensFor(owner, false) };
      }
      const { salt, publicKey, key } = proofOfPassword(pool, name, userCalled(name).password, BigInt(`0x${SRP_A}`));
      const secretBlock = randomBytes(32).toString('base64');
      attempts.set(secretBlock, { name, key });
      return {
        ChallengeName: 'PASSWORD_VERIFIER',
        ChallengeParameters: { SALT: salt.toString(16), SRP_B: publicKey.toString(16), SECRET_BLOCK: secretBlock, USERNAME: name, USER_ID_FOR_SRP: name },
      };
    },
    RespondToAuthChallenge({ ChallengeName, ChallengeResponses }) {
      const answer = ChallengeResponses as Parameters;
      if (ChallengeName === 'NEW_PASSWORD_REQUIRED') {
        const [name, password] = [answer.USERNAME!, answer.NEW_PASSWORD!];
        if (password.length < 8) throw refusal('InvalidPasswordException', 'Password does not conform to policy: Password not long enough');
        Object.assign(userCalled(name), { password, isTemporary: false });
        return { AuthenticationResult: tokensFor(name) };
      }
      const secretBlock = answer.PASSWORD_CLAIM_SECRET_BLOCK!;
      const { name, key } = attempts.get(secretBlock)!;
      const claim = Buffer.concat([Buffer.from(pool + name), Buffer.from(secretBlock, 'base64'), Buffer.from(answer.TIMESTAMP!)]);
      if (createHmac('sha256', key).update(claim).digest('base64') !== answer.PASSWORD_CLAIM_SIGNATURE) {
        throw refusal('NotAuthorizedException', 'Incorrect username or password.');
      }
      if (!users[name]!.isTemporary) return { AuthenticationResult: tokensFor(name) };
      return {
        ChallengeName: 'NEW_PASSWORD_REQUIRED',
        Session: 'session',
        ChallengeParameters: { USER_ID_FOR_SRP: name, requiredAttributes: '[]', userAttributes: JSON.stringify({ email: name }) },
      };
    },
    ForgotPassword({ Username }) {
      userCalled(String(Username)).resetCode = '123456';
      return {};
    },
    ConfirmForgotPassword({ Username, ConfirmationCode, Password }) {
      const user = userCalled(String(Username));
      if (user.resetCode !== ConfirmationCode) throw refusal('CodeMismatchException', 'Invalid verification code provided, please try again.');
      user.password = String(Password);
      return {};
    },
  };

  function userCalled(name: string): PoolUser {
    const user = users[name];
    if (!user) throw refusal('UserNotFoundException', 'User does not exist.');
    return user;
  }

  function tokensFor(name: string, hasRefreshToken = true): object {
    const { sub } = users[name]!;
    const iat = Math.floor(Date.now() / 1000);
    const exp = iat + server.tokenSeconds;
    return {
      IdToken: token({ sub, email: name, email_verified: true, iat, exp, token_use: 'id' }),
      AccessToken: token({ sub, username: name, iat, exp, token_use: 'access' }),
      ...(hasRefreshToken && { RefreshToken: `refresh:${name}` }),
    };
  }

  const http = createServer((request, response) => {
    const pieces: Buffer[] = [];
    request.on('data', (piece: Buffer) => pieces.push(piece));
    request.on('end', () => {
      const operation = String(request.headers['x-amz-target']).split('.')[1]!;
      server.asked.push(operation);
      try {
        response.end(JSON.stringify(operations[operation]!(JSON.parse(Buffer.concat(pieces).toString()) as Record<string, unknown>)));
      } catch (cause) {
        const { name, message } = cause as Error;
        response.writeHead(400).end(JSON.stringify({ __type: name, message }));
      }
    });
  });
  http.keepAliveTimeout = 0; // a busy machine may hold up the test for longer than a connection would wait
  await new Promise<void>(listening => http.listen(0, '127.0.0.1', listening));
  const server: UserPoolServer = {
    settings: { userPoolId: `local_${pool}`, clientId: 'designer', userPoolEndpoint: `http://127.0.0.1:${(http.address() as AddressInfo).port}/` },
    asked: [],
    tokenSeconds: 3600,
    close() {
      http.close();
      http.closeAllConnections();
    },
  };
  return server;
}

const pool = 'Studio';

function refusal(name: string, message: string): Error {
  return Object.assign(new Error(message), { name });
}

function token(claims: object): string {
  return [{ alg: 'none' }, claims, {}].map(part => Buffer.from(JSON.stringify(part)).toString('base64url')).join('.');
}

/** The group of 3072 bits of RFC 5054. */
const prime = BigInt(
  `0x${'FFFFFFFFFFFFFFFFC90FDAA22168C234C4C6628B80DC1CD129024E088A67CC74020BBEA63B139B22514A08798E3404DDEF9519B3CD3A431B302B0A6DF25F14374FE1356D6D51C245E485B576625E7EC6F44C42E9A637ED6B0BFF5CB6F406B7EDEE386BFB5A899FA5AE9F24117C4B1FE649286651ECE45B3DC2007CB8A163BF0598DA48361C55D39A69163FA8FD24CF5F83655D23DCA3AD961C62F356208552BB9ED529077096966D670C354E4ABC9804F1746C08CA18217C32905E462E36CE3BE39E772C180E86039B2783A2EC07A28FB5C55DF06F4C52C9DE2BCBF6955817183995497CEA956AE515D2261898FA051015728E5A8AAAC42DAD33170D04507A33A85521ABDF1CBA64ECFB850458DBEF0A8AEA71575D060C7DB3970F85A6E1E4C7ABF5AE8CDB0933D71E8C94E04A25619DCEE3D2261AD2EE6BF12FFA06D98A0864D87602733EC86A64521F2B18177B200CBBE117577A615D6C770988C0BAD946E208E24FA074E5AB3143DB5BFCE0FD108E4B82D120A93AD2CAFFFFFFFFFFFFFFFF'}`,
);
const generator = 2n;

/** The service's half of the Secure Remote Password protocol: the key that only who knows the password can work out too. */
function proofOfPassword(poolName: string, name: string, password: string, clientKey: bigint): { salt: bigint; publicKey: bigint; key: Buffer } {
  const salt = toNumber(randomBytes(16));
  const secret = toNumber(hash(toBytes(salt), hash(Buffer.from(`${poolName}${name}:${password}`))));
  const verifier = power(generator, secret);
  const own = toNumber(randomBytes(128));
  const publicKey = (toNumber(hash(toBytes(prime), toBytes(generator))) * verifier + power(generator, own)) % prime;
  const scramble = toNumber(hash(toBytes(clientKey), toBytes(publicKey)));
  const shared = power(clientKey * power(verifier, scramble), own);
  const extracted = createHmac('sha256', toBytes(scramble)).update(toBytes(shared)).digest();
  return { salt, publicKey, key: createHmac('sha256', extracted).update('Caldera Derived Key\x01').digest().subarray(0, 16) };
}

function hash(...parts: Buffer[]): Buffer {
  return createHash('sha256').update(Buffer.concat(parts)).digest();
}

function toNumber(bytes: Buffer): bigint {
  return BigInt(`0x${bytes.toString('hex')}`);
}

/** As a signed number: a leading zero where it would look negative. */
function toBytes(value: bigint): Buffer {
  const digits = value.toString(16);
  const whole = digits.length % 2 ? `0${digits}` : digits;
  return Buffer.from(/^[89a-f]/.test(whole) ? `00${whole}` : whole, 'hex');
}

function power(base: bigint, exponent: bigint): bigint {
  let result = 1n;
  for (let [square, rest] = [base % prime, exponent]; rest > 0n; square = (square * square) % prime, rest >>= 1n) {
    if (rest & 1n) result = (result * square) % prime;
  }
  return result;
}
