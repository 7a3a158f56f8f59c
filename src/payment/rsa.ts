import { platform } from "../../platform";

// Every engine that the app runs on has these.
declare function atob(base64: string): string;
declare function btoa(bytes: string): string;

/** The parts of an RSA public key, and its length in bytes. */
interface PublicKey {
  modulus: bigint;
  exponent: bigint;
  size: number;
}

const SEQUENCE = 0x30;
const INTEGER = 0x02;
const BIT_STRING = 0x03;

const toNumber = (bytes: Uint8Array): bigint =>
  bytes.reduce((number, byte) => (number << 8n) | BigInt(byte), 0n);

/** The elements of a DER structure, one after another. */
function readElements(bytes: Uint8Array): { tag: number; content: Uint8Array }[] {
  const elements = [];
  let position = 0;
  while (position < bytes.length) {
    const tag = bytes[position] ?? 0;
    const first = bytes[position + 1] ?? 0;
    const lengthBytes = first < 0x80 ? 0 : first & 0x7f;
    const start = position + 2 + lengthBytes;
    const length = lengthBytes ? Number(toNumber(bytes.subarray(position + 2, start))) : first;
    if (start + length > bytes.length) throw new Error("The public key is cut off");
    elements.push({ tag, content: bytes.subarray(start, start + length) });
    position = start + length;
  }
  return elements;
}

/** Reads a key as PEM or as its bare Base64 text; one that names its algorithm holds the key in a bit string. */
function readPublicKey(text: string): PublicKey {
  const base64 = text.replace(/-----[^-]*-----/g, "").replace(/\s/g, "");
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  let elements = readElements(readElements(bytes).find(({ tag }) => tag === SEQUENCE)?.content ?? bytes);
  const wrapped = elements.find(({ tag }) => tag === BIT_STRING);
  if (wrapped) elements = readElements(readElements(wrapped.content.subarray(1))[0]?.content ?? bytes);
  const [modulus, exponent] = elements.filter(({ tag }) => tag === INTEGER).map(({ content }) => content);
  if (!modulus || !exponent) throw new Error("That is no RSA public key");
  const size = modulus[0] === 0 ? modulus.length - 1 : modulus.length;
  return { modulus: toNumber(modulus), exponent: toNumber(exponent), size };
}

function power(base: bigint, exponent: bigint, modulus: bigint): bigint {
  let result = 1n;
  let square = base % modulus;
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * square) % modulus;
    square = (square * square) % modulus;
  }
  return result;
}

/** Random bytes without zeros, which end the padding. Throws where the phone has no secure source. */
function randomPadding(count: number): number[] {
  const padding: number[] = [];
  while (padding.length < count) {
    const bytes = platform.random.bytes(count);
    if (bytes.length < count || bytes.every((byte) => byte === 0)) throw new Error("No secure random source");
    padding.push(...[...bytes].filter((byte) => byte !== 0).slice(0, count - padding.length));
  }
  return padding;
}

const utf8 = (text: string): number[] =>
  (encodeURIComponent(text).match(/%..|./g) ?? []).map((part) =>
    part.length > 1 ? Number.parseInt(part.slice(1), 16) : part.charCodeAt(0),
  );

/** Encrypts a short text with the padding of PKCS #1 v1.5; the cipher text is Base64. */
export function encryptRsa(text: string, publicKey: string): string {
  const { modulus, exponent, size } = readPublicKey(publicKey);
  const message = utf8(text);
  const room = size - message.length - 3;
  if (room < 8) throw new Error("The text is too long for the key");
  const block = Uint8Array.from([0, 2, ...randomPadding(room), 0, ...message]);
  const digits = power(toNumber(block), exponent, modulus)
    .toString(16)
    .padStart(2 * size, "0");
  return btoa(
    (digits.match(/../g) ?? []).map((pair) => String.fromCharCode(Number.parseInt(pair, 16))).join(""),
  );
}
