/*
 * Sends one-time codes to a phone number or mailbox, checks the answers, and locks the contact
 * after too many wrong ones. What is known of a contact lives in one map per visitor, and sending,
 * checking and refusing all fetch it through contactOf, which throws while the lock holds.
 * checkCode passes wrong answers to refuseAnswer; other callers of that function add to the same
 * count. unlock searches the map directly, since contactOf would turn it away.
 */
import { randomInt, randomUUID } from "node:crypto";
import { type Call, Refusal } from "./http";
import { sendToPhone } from "./messages";
import { perVisitor } from "./visits";
import type { Words } from "./words";

const minute = 60_000;
/**
 * Both how long a code holds and the span within which sent codes are counted.
 */
const codeLife = 10 * minute;
const lockTime = 10 * minute;
const mostTries = 5;
const mostCodes = 5;

/** What happened lately between the shop and one phone number or mailbox. */
interface Contact {
  /**
   * Empty when there is none, as before the first sending and after a lock.
   */
  code: string;
  codeUntil: number;
  /** When codes were sent. */
  sent: number[];
  wrongTries: number;
  lockedUntil: number;
  /** Opens the lock before its time. */
  key: string;
}

const contacts = perVisitor(() => new Map<string, Contact>());

const locked = () =>
  new Refusal(423, {
    en: "Too many wrong attempts. Try again in ten minutes, or open the link that we've sent you.",
    ar: "محاولات خاطئة كثيرة. حاول مجددًا بعد عشر دقائق، أو افتح الرابط الذي أرسلناه إليك.",
  });

function contactOf(call: Call, to: string): Contact {
  const fresh = { code: "", codeUntil: 0, sent: [], wrongTries: 0, lockedUntil: 0, key: "" };
  const contact = contacts(call).get(to) ?? fresh;
  contacts(call).set(to, contact);
  if (contact.lockedUntil > Date.now()) throw locked();
  return contact;
}

/** The first code still holds while it is fresh, so that a slow message is as good as the next. */
export function sendCode(call: Call, to: string, length: number, isCall = false): { remaining: number } {
  const contact = contactOf(call, to);
  const now = Date.now();
  // A sliding window: with codes sent at minutes 0 to 4, a sixth is refused at minute 9 and goes
  // out at minute 10.
  contact.sent = contact.sent.filter((time) => time > now - codeLife);
  if (contact.sent.length >= mostCodes) {
    throw new Refusal(429, { en: "Too many codes. Please wait.", ar: "رموز كثيرة. يرجى الانتظار." });
  }
  if (contact.codeUntil < now || contact.code.length !== length) {
    // Padding keeps leading zeros: for length 4, a drawn 42 becomes "0042".
    contact.code = String(randomInt(10 ** length)).padStart(length, "0");
  }
  // Sending the same code again also renews its ten minutes.
  contact.codeUntil = now + codeLife;
  contact.sent.push(now);
  const { code } = contact;
  const spoken = isCall ? [...code].join(" ") : code;
  const body: Words = {
    en: `${spoken} is your code. Never tell it to anyone.`,
    ar: `${spoken} هو رمزك. لا تخبر به أحدًا.`,
  };
  sendToPhone(call, { title: isCall ? "☎ zarn" : "zarn", body: body[call.language], code });
  return { remaining: mostCodes - contact.sent.length };
}

/** Counts a wrong answer. After five the number or mailbox is locked, and its owner gets the key. */
export function refuseAnswer(call: Call, to: string, words: Words): never {
  const contact = contactOf(call, to);
  contact.wrongTries += 1;
  if (contact.wrongTries < mostTries) throw new Refusal(400, words);
  // Clearing the code means that a new one must be sent once the lock is gone; the count starts
  // again from zero.
  Object.assign(contact, { wrongTries: 0, code: "", lockedUntil: Date.now() + lockTime, key: randomUUID() });
  const body: Words = {
    en: "Somebody tried to sign in as you. If it was you, press here to try again.",
    ar: "حاول شخص تسجيل الدخول باسمك. إن كنت أنت، فاضغط هنا للمحاولة مجددًا.",
  };
  sendToPhone(call, {
    title: "zarn",
    body: body[call.language],
    link: `zarn://reset-limit?token=${contact.key}`,
  });
  throw locked();
}

/** Opens the lock that the key belongs to. */
export function unlock(call: Call, key: string): void {
  // Contacts without a lock have an empty key, which an empty token would otherwise match.
  const contact = [...contacts(call).values()].find((one) => one.key && one.key === key);
  if (!contact) {
    throw new Refusal(404, { en: "This link is no longer good.", ar: "لم يعد هذا الرابط صالحًا." });
  }
  // Forgets the codes sent, so a new one can be asked for at once. With the key cleared, the link
  // works once.
  Object.assign(contact, { lockedUntil: 0, key: "", sent: [] });
}

export function checkCode(call: Call, to: string, code: unknown): void {
  const contact = contactOf(call, to);
  // An empty answer must not match a cleared code. The comparison is strict, so a code sent as a
  // number is wrong.
  const isRight = contact.code !== "" && code === contact.code && contact.codeUntil > Date.now();
  if (!isRight) {
    refuseAnswer(call, to, {
      en: "That code isn't right. Check it, or ask for another.",
      ar: "هذا الرمز غير صحيح. تحقق منه أو اطلب رمزًا آخر.",
    });
  }
  contact.wrongTries = 0;
}
