/*
 * Keeps customers' payment cards in memory and takes in new ones whose number arrives encrypted. A
 * new card needs two calls: init hands out the public key with a request id and a session id, and
 * the second call uses that pair up, decrypts the number and lets keepCard check and store it.
 * Everything works on the one list that cardsOf returns, changed in place, and answers pass
 * through shown, which leaves the security code out.
 */
import {
  constants,
  generateKeyPairSync,
  type KeyObject,
  privateDecrypt,
  randomInt,
  randomUUID,
} from "node:crypto";
import type { CardTokenInitData } from "../src/payment/encryptPaymentCard";
import type { CardListResponse } from "../src/payment/PaymentCardService";
import type { SavedPaymentCard } from "../src/payment/SavedPaymentCard";
import { customerOf } from "./customer";
import { badRequest, type Call, type Fields, json, notFound, Refusal, type Routes, readFields } from "./http";
import { perVisitor } from "./visits";

/** A card as the shop's bank knows it. */
export interface StoredCard extends SavedPaymentCard {
  ccMasked: string;
  /**
   * Compared with what the customer enters when a payment requires the code.
   */
  cvv: string;
  /** The customer wants to use it once only. */
  isForOnce?: boolean;
}

/**
 * The mask must end in the four last digits, because payments read them back from it. The code set
 * here is replaced in keepCard by the customer's own.
 */
const cardOf = (id: string, ccType: string, lastDigits: string, ccExpiry: string): StoredCard => ({
  id,
  ccType,
  ccMasked: `${ccType === "AMEX" ? "**** ****** *" : "**** **** **** "}${lastDigits}`,
  ccExpiry,
  cvv: ccType === "AMEX" ? "1234" : "123",
});

/**
 * Worked out once, at load: in 2030 it gives "12/34".
 */
const inFourYears = `12/${String((new Date().getFullYear() + 4) % 100).padStart(2, "0")}`;

/** By customer, who are the visitor's own. */
const wallets = perVisitor(() => new Map<unknown, StoredCard[]>());
/**
 * From request id to session id, until the pair is used.
 */
const openInits = perVisitor(() => new Map<string, string>());

/** The signed-in customer's cards, the same list for as long as they are remembered. */
export function cardsOf(call: Call): StoredCard[] {
  const { id, email } = customerOf(call);
  const wallet = wallets(call);
  const known = wallet.get(id);
  if (known) return known;
  const first =
    email === "layla@mail.example"
      ? [
          { ...cardOf("9001", "VISA", "4242", inFourYears), isDefault: true },
          cardOf("9002", "MASTERCARD", "3155", inFourYears),
        ]
      : [];
  // An empty list is stored too, so that a card pushed later lands in the remembered one.
  wallet.set(id, first);
  return first;
}

const shown = ({ id, ccMasked, ccType, ccExpiry, isDefault = false }: StoredCard): SavedPaymentCard => ({
  id,
  ccMasked,
  ccType,
  ccExpiry,
  isDefault,
});

/** A checkout also sees what it was given to use once. */
export function cardList(call: Call): CardListResponse {
  const isCheckout = call.headers["x-checkout-session"] !== undefined;
  return {
    data: cardsOf(call)
      .filter((card) => isCheckout || !card.isForOnce)
      .map(shown),
  };
}

/**
 * Compares objects, not ids, so the chosen card must come from this very list. With undefined, no
 * card stays the default.
 */
export function setDefault(cards: StoredCard[], chosen: StoredCard | undefined): void {
  for (const card of cards) card.isDefault = card === chosen;
}

let keys: { publicKey: KeyObject; privateKey: KeyObject } | undefined;
const bankKeys = () => {
  // Made at the first need and then kept, because a number can only be decrypted with the pair
  // whose public half encrypted it.
  keys ??= generateKeyPairSync("rsa", { modulusLength: 2048 });
  return keys;
};

/** What a card's number is encrypted with. */
export const encryptionKey = (): string =>
  bankKeys().publicKey.export({ type: "spki", format: "pem" }).toString();

/** The platform's own decryption no longer takes this padding off. */
export function decrypt(text: unknown): string {
  if (typeof text !== "string") throw badRequest();
  try {
    const { privateKey: key } = bankKeys();
    const block = privateDecrypt({ key, padding: constants.RSA_NO_PADDING }, Buffer.from(text, "base64"));
    // The block is 0, 2, filler without zeros, a zero and then the text. Searching from index 2
    // skips the leading zero and finds the one before the text.
    return block.subarray(block.indexOf(0, 2) + 1).toString();
  } catch {
    throw badRequest();
  }
}

function brandOf(number: string): string | undefined {
  if (/^3[47]\d{13}$/.test(number)) return "AMEX";
  // Has to come before VISA, which would also match the numbers that begin with 4464 or 4847.
  if (/^(4464|4847|5888|6362)\d{12}$/.test(number)) return "MADA";
  if (/^4\d{15}$/.test(number)) return "VISA";
  return /^(5[1-5]|2[2-7])\d{14}$/.test(number) ? "MASTERCARD" : undefined;
}

const hasCheckDigit = (number: string) =>
  [...number].reverse().reduce((sum, digit, index) => {
    // Counted from the right, every second digit is doubled, less 9 if above 9, so 7 gives 14 and
    // then 5. 4111111111111111 adds up to 30 and passes; with a 2 at the end it is 31.
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
  0;

function readExpiry(month: unknown, year: unknown): string {
  const isThere = /^(0[1-9]|1[0-2])$/.test(`${month}`) && /^\d\d$/.test(`${year}`);
  // Date counts months from 0, so "01/49" gives 1 February 2049 and the card is good to the end of
  // its month.
  if (!isThere || new Date(2000 + Number(year), Number(month)) <= new Date()) {
    throw new Refusal(400, { en: "This card has expired.", ar: "انتهت صلاحية هذه البطاقة." });
  }
  return `${month}/${year}`;
}

/** Keeps a new card, whose number has been decrypted. The rest stands in the fields as the app sent it. */
export function keepCard(call: Call, number: string, fields: Fields): StoredCard {
  const { expiryMonth, expiryYear, cvv, rememberCard } = fields;
  const brand = brandOf(number);
  if (!brand || !hasCheckDigit(number)) {
    throw new Refusal(400, { en: "Your bank doesn't know this card.", ar: "لا يعرف البنك هذه البطاقة." });
  }
  const ccExpiry = readExpiry(expiryMonth, expiryYear);
  if (typeof cvv !== "string" || !(brand === "AMEX" ? /^\d{4}$/ : /^\d{3}$/).test(cvv)) throw badRequest();

  // Reached only after all checks, so a refused card leaves the list as it was.
  const cards = cardsOf(call);
  const card = {
    ...cardOf(String(randomInt(10_000, 99_999)), brand, number.slice(-4), ccExpiry),
    cvv,
    isForOnce: rememberCard === false,
  };
  cards.push(card);
  // The first card becomes the default, unless it is for one use.
  if (cards.length === 1 && !card.isForOnce) setDefault(cards, card);
  return card;
}

function createCard(call: Call) {
  const fields = readFields(call);
  const { requestId, sessionId, numberEncrypted } = fields;
  const inits = openInits(call);
  // Without the test for an empty session id, an unknown request id and a missing session id would
  // match as undefined.
  if (typeof requestId !== "string" || !sessionId || inits.get(requestId) !== sessionId) throw badRequest();
  // Removed before decrypting, so a failed attempt uses the pair up too.
  inits.delete(requestId);
  const [session, number = ""] = decrypt(numberEncrypted).split(":");
  // The session id inside the encrypted text ties the number to this init.
  if (session !== sessionId) throw badRequest();
  const { id } = keepCard(call, number, fields);
  // Unlike cardList, this includes cards for one use, so idCreated can be found in the data.
  return json({ data: cardsOf(call).map(shown), idCreated: id } satisfies CardListResponse);
}

/** By the first part of the path's rest. */
export function findCard(call: Call): StoredCard {
  const card = cardsOf(call).find(({ id }) => id === call.rest.split("/")[0]);
  if (!card) throw notFound();
  return card;
}

const cards = "/_svc/customer-v1/customer/paymentcards";

export const routes: Routes = {
  [`GET ${cards}`]: (call) => json(cardList(call)),
  [`DELETE ${cards}/*`]: (call) => {
    const list = cardsOf(call);
    const card = findCard(call);
    list.splice(list.indexOf(card), 1);
    // The first card left takes over; after the last one is gone, list[0] is undefined and there
    // is nothing to mark.
    if (card.isDefault) setDefault(list, list[0]);
    return json(cardList(call));
  },
  /** "9002/default/" */
  [`POST ${cards}/*`]: (call) => {
    if (!/^[^/]+\/default\/?$/.test(call.rest)) throw notFound();
    setDefault(cardsOf(call), findCard(call));
    return json(cardList(call));
  },

  "GET /_svc/paymentcards-v1/customer/tokens/init": (call) => {
    customerOf(call);
    const [requestId, sessionId] = [randomUUID(), randomUUID()];
    openInits(call).set(requestId, sessionId);
    return json({ encryptionKey: encryptionKey(), requestId, sessionId } satisfies CardTokenInitData);
  },
  "POST /_svc/paymentcards-v1/customer/tokens": createCard,
};
