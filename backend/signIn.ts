/*
 * Answers sign-in, sign-out, sign-up and password resets. Signing in by code takes two requests:
 * the first sends a code to the identifier, the second checks it and opens an account if there is
 * none yet. Signing in by password and signing up each take one request. The fields that name a
 * customer go through identifierIn first, so lookups and new accounts work with what
 * readIdentifier returns, not with the raw input. Bad input ends a handler by a thrown Refusal,
 * which carries its words in both languages.
 */
import { randomUUID } from "node:crypto";
import type { SignInChallengeData } from "../src/account/CustomerService";
import { type Account, findAccount, isPhone, openAccount, readIdentifier, signIn, signOut } from "./accounts";
import { checkCode, refuseAnswer, sendCode, unlock } from "./codes";
import { type Call, json, Refusal, type Routes, readFields } from "./http";
import { sendToPhone } from "./messages";
import type { Words } from "./words";

/**
 * Goes to sendCode and to the app as otpLength, so the code sent and the input shown for it stay
 * equally long.
 */
const codeLength = 6;
const coolDown = 30;
/**
 * The refusal in readNewPassword spells this number out in both languages, so the texts have to
 * change along with it.
 */
const shortestPassword = 6;

const refused = (en: string, ar: string) => new Refusal(400, { en, ar });

function identifierIn(value: unknown): string {
  const identifier = readIdentifier(value);
  if (!identifier) {
    throw refused(
      "That is neither an e-mail address nor a phone number.",
      "هذا ليس بريدًا إلكترونيًا ولا رقم هاتف.",
    );
  }
  return identifier;
}

export function readName(value: unknown): string {
  // Whatever is no string counts as empty and gets the same refusal as a blank name. The limit of
  // 50 applies after trimming: "  Ann " is kept as "Ann".
  const name = typeof value === "string" ? value.trim() : "";
  if (!name || name.length > 50) throw refused("Please tell us your name.", "يرجى إخبارنا باسمك.");
  return name;
}

export function readNewPassword(value: unknown): string {
  // Unlike a name, a password isn't trimmed: spaces count towards its length and stay part of it.
  if (typeof value !== "string" || value.length < shortestPassword) {
    throw refused("A password has at least six characters.", "تتكوّن كلمة المرور من ستة أحرف على الأقل.");
  }
  return value;
}

/** The same answer whether the account or the password is unknown: nobody can try out who is a customer. */
export function checkPassword(
  call: Call,
  identifier: string,
  account: Account | undefined,
  password: unknown,
) {
  // An account without a password must fail here. Comparing alone would let it match a request
  // that leaves the password out, since undefined equals undefined.
  if (account?.password && account.password === password) return account;
  const words: Words = {
    en: "These don't match: check the address and the password.",
    ar: "البيانات غير متطابقة: تحقق من العنوان وكلمة المرور.",
  };
  return refuseAnswer(call, identifier, words);
}

export const routes: Routes = {
  "POST /_svc/mp-identity-api/auth/sign-in": (call) => {
    const identifier = identifierIn(readFields(call).emailOrPhone);
    // Only looked up to tell the app what to offer. A new customer gets no account until the code
    // has been checked.
    const account = findAccount(call, identifier);
    sendCode(call, identifier, codeLength);
    return json({
      otpLength: codeLength,
      otpCoolDownTimer: coolDown,
      refType: isPhone(identifier) ? "phone" : "email",
      isNewUser: !account,
      isEligiblePasswordSignIn: !!account?.password,
    } satisfies SignInChallengeData);
  },

  "POST /_svc/mp-identity-api/auth/verify-sign-in": (call) => {
    const { emailOrPhone, otp } = readFields(call);
    const identifier = identifierIn(emailOrPhone);
    // The result isn't used, so only a throw stops a wrong code. This has to stay ahead of the
    // next lines, which open accounts and sign in.
    checkCode(call, identifier, otp);
    const contact = isPhone(identifier) ? { primaryPhoneNumber: identifier } : { email: identifier };
    signIn(call, findAccount(call, identifier) ?? openAccount(call, contact));
    return json({});
  },

  "POST /_svc/mp-identity-api/auth/sign-out": (call) => {
    signOut(call);
    return json({});
  },

  "GET /_svc/mp-identity-api/auth/reset-limit/*": (call) => {
    unlock(call, call.rest);
    return json({
      message: { en: "You can try again now.", ar: "يمكنك المحاولة مجددًا الآن." }[call.language],
    });
  },

  "POST /_svc/customer-v1/auth/signin": (call) => {
    const { email, password } = readFields(call);
    const identifier = identifierIn(email);
    signIn(call, checkPassword(call, identifier, findAccount(call, identifier), password));
    return json({});
  },

  "POST /_svc/customer-v1/customer": (call) => {
    const { firstName, lastName, email, password } = readFields(call);
    const identifier = identifierIn(email);
    // Comes before the names and the password are read, so a known address gets the 409 even when
    // other fields are bad.
    if (findAccount(call, identifier)) {
      throw new Refusal(409, {
        en: "There is an account with this e-mail address already. Sign in instead.",
        ar: "يوجد حساب بهذا البريد الإلكتروني. سجّل الدخول بدلًا من ذلك.",
      });
    }
    const customer = { email: identifier, firstName: readName(firstName), lastName: readName(lastName) };
    // The password is read before openAccount runs, so a short one leaves no half-made account
    // behind.
    signIn(call, openAccount(call, customer, readNewPassword(password)));
    return json({});
  },

  /** Says the same to everybody; only customers get mail. */
  "POST /_svc/customer-v1/auth/reset-password": (call) => {
    const account = findAccount(call, identifierIn(readFields(call).email));
    if (account) {
      // Takes the place of the old password at once. Thirteen characters of a UUID are eight hex
      // digits, a hyphen and four more, such as "1b9d6bcd-bbfd". The message below reads it from
      // the account, so it has to be set first.
      account.password = randomUUID().slice(0, 13);
      const body: Words = {
        en: `Your new password is ${account.password}. Change it once you are in.`,
        ar: `كلمة مرورك الجديدة هي ${account.password}. غيّرها بعد الدخول.`,
      };
      sendToPhone(call, { title: "zarn", body: body[call.language] });
    }
    return json({});
  },
};
