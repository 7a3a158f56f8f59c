import type { MoneyTransferResult } from "../../marketplaces/money/MoneyData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { mailboxOf } from "../accounts";
import { inShop } from "../cart/money";
import { checkCode, sendCode } from "../codes";
import { badRequest, type Call, notFound, Refusal } from "../http";
import { letTimePass, startPayment } from "../payments";
import { checkLimit } from "./limits";
import { type CreditsRequest, type Movement, newCode, type Party, type Purse, purseOf } from "./purse";

const minute = 60_000;
const codeLength = 6;

/** From so many dirhams on, a transfer is confirmed by a code. */
const CODE_FROM = 100;

/** Moves the credits, unless there are too few by now or nobody takes them: then it says no. */
function settle(purse: Purse, movement: Movement): boolean {
  const { sum, party, request } = movement;
  if (party?.habit === "refuses" || purse.sum < sum) {
    movement.status = "FAILED";
    return false;
  }
  purse.sum -= sum;
  movement.status = party?.habit === "slow" ? "PENDING" : "SUCCESS";
  movement.at = Date.now();
  if (request) request.status = "ACCEPTED";
  return true;
}

/** Time decides what nobody else does. */
function advance(call: Call, purse: Purse, movement: Movement): void {
  const age = Date.now() - movement.at;
  const { payment, type } = movement;
  if (movement.status === "VERIFICATION_REQUIRED" && age > 10 * minute) movement.status = "EXPIRED";
  if (movement.status === "PENDING" && age > 3 * minute) movement.status = "SUCCESS";
  if (movement.status !== "TOPUP_PENDING" || !payment) return;
  const wasTried = payment.cardId !== undefined || payment.state === "bank" || payment.state === "pending";
  letTimePass(call, payment);
  if (payment.state === "refused") movement.status = wasTried ? "TOPUP_FAILED" : "TOPUP_EXPIRED";
  if (payment.state !== "paid" || type !== "sent" || settle(purse, movement)) return;
  // What the card has added stays, and the history says where it came from.
  const { amount: sum } = payment;
  purse.movements.unshift({ code: newCode("TP"), type: "topup", sum, status: "SUCCESS", at: Date.now() });
}

/** The customer's, as everything stands now. */
export function movementsOf(call: Call): Movement[] {
  const purse = purseOf(call);
  for (const movement of [...purse.movements]) advance(call, purse, movement);
  return purse.movements;
}

export function findMovement(call: Call, code: unknown): Movement {
  const movement = movementsOf(call).find((one) => one.code === code);
  if (!movement) throw notFound();
  return movement;
}

interface Transfer {
  to: Party;
  sum: number;
  /** What a card pays, in hundredths. */
  topup: number;
  message?: string;
  method?: unknown;
  request?: CreditsRequest;
}

/** Sends credits, or says what has to come first: a code, or the payment of what is missing. */
export function transfer(call: Call, wish: Transfer): MoneyTransferResult {
  const purse = purseOf(call);
  const { to, sum, topup, message, method, request } = wish;
  checkLimit(call, "send", sum);
  if (topup !== Math.max(0, sum - purse.sum)) {
    throw new Refusal(409, {
      en: "Your balance has changed in the meantime. Please go back and try again.",
      ar: "تغيّر رصيدك في هذه الأثناء. يرجى الرجوع والمحاولة مجددًا.",
    });
  }
  const movement: Movement = {
    code: newCode("TR"),
    type: "sent",
    sum,
    status: "TOPUP_PENDING",
    at: Date.now(),
    party: to,
    message,
    request,
  };
  if (topup > 0) {
    movement.payment = startPayment(call, {
      nr: movement.code,
      method: method === PaymentMethods.APPLE_PAY ? PaymentMethods.APPLE_PAY : PaymentMethods.CC,
      amount: topup,
      isCvvRequired: true,
      onPaid: () => {
        purse.sum += topup;
      },
    });
  }
  // A second answer to the same request takes the place of the first, which nobody has confirmed.
  for (const other of purse.movements) {
    if (request && other.request === request && other.status === "VERIFICATION_REQUIRED")
      other.status = "EXPIRED";
  }
  purse.movements.unshift(movement);
  if (sum >= inShop(CODE_FROM, call.country)) movement.status = "VERIFICATION_REQUIRED";
  else if (topup === 0) settle(purse, movement);
  return {
    // That the bank still thinks about it is told by the transfer's own status.
    status: movement.status === "PENDING" ? "SUCCESS" : movement.status,
    transferCode: movement.code,
    clientSecret: movement.payment?.secret ?? null,
  };
}

function findUnconfirmed(call: Call, code: unknown): Movement {
  const movement = findMovement(call, code);
  if (movement.status !== "VERIFICATION_REQUIRED") {
    throw new Refusal(409, { en: "This transfer needs no code.", ar: "لا يحتاج هذا التحويل إلى رمز." });
  }
  return movement;
}

export function askForCode(call: Call, code: unknown): void {
  findUnconfirmed(call, code);
  sendCode(call, mailboxOf(call), codeLength);
}

export function confirmTransfer(call: Call, code: unknown, otp: unknown): void {
  const movement = findUnconfirmed(call, code);
  checkCode(call, mailboxOf(call), otp);
  movement.at = Date.now();
  if (movement.payment) {
    movement.status = "TOPUP_PENDING";
    movement.payment.since = Date.now();
  } else settle(purseOf(call), movement);
}

/** Adds credits by card. */
export function topUp(call: Call, sum: number) {
  checkLimit(call, "topup", sum);
  const purse = purseOf(call);
  const movement: Movement = {
    code: newCode("TP"),
    type: "topup",
    sum,
    status: "TOPUP_PENDING",
    at: Date.now(),
  };
  movement.payment = startPayment(call, {
    nr: movement.code,
    method: PaymentMethods.CC,
    amount: sum,
    isCvvRequired: true,
    onPaid: () => {
      purse.sum += sum;
      movement.status = "SUCCESS";
    },
  });
  purse.movements.unshift(movement);
  return { topupCode: movement.code, clientSecret: movement.payment.secret };
}

/** The customer's, as everything stands now: whoever is generous has said yes after a minute. */
export function requestsOf(call: Call): CreditsRequest[] {
  const purse = purseOf(call);
  for (const request of purse.requests) {
    const { type, status, party, sum, at } = request;
    if (type !== "sent" || status !== "PENDING" || !party.isGenerous || Date.now() - at < minute) continue;
    request.status = "ACCEPTED";
    purse.sum += sum;
    purse.movements.unshift({
      code: newCode("TR"),
      type: "received",
      sum,
      status: "SUCCESS",
      at: at + minute,
      party,
      message: request.message,
    });
  }
  return purse.requests;
}

export function findRequest(call: Call, code: unknown): CreditsRequest {
  const request = requestsOf(call).find((one) => one.code === code);
  if (!request) throw notFound();
  return request;
}

/** One that the customer was asked, and hasn't answered. */
export function findOpenRequest(call: Call, code: unknown): CreditsRequest {
  const request = findRequest(call, code);
  if (request.type !== "received") throw badRequest();
  if (request.status !== "PENDING") {
    throw new Refusal(409, {
      en: "You've answered this request already.",
      ar: "لقد أجبت عن هذا الطلب من قبل.",
    });
  }
  return request;
}
