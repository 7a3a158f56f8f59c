/*
 * Answers the app's requests about credits: sending, asking, topping up, and looking back.
 * Handlers read the body, find out whom the customer means, turn amounts into hundredths with fils
 * and leave the moving of money to the transfers module; amountOf turns sums back on the way out.
 * Requests live in the customer's purse, where ask puts them and accept and reject find them
 * again. A transfer that needs a code goes through verify, then verify/otp.
 */
import type {
  MoneyAcceptCreditsRequestPayload,
  MoneyCreditsRequestPayload,
  MoneyRecentRecipient,
  MoneyRecipientData,
  MoneyRecipientRequest,
  MoneyTopupStatusData,
  MoneyTransferPayload,
  MoneyTransferStatusData,
} from "../../marketplaces/money/MoneyData";
import type { MoneyFaq } from "../../marketplaces/money/wire";
import { accountOf, readIdentifier } from "../accounts";
import { amountOf, fils } from "../cart/money";
import { badRequest, type Call, file, json, notFound, Refusal, type Routes, readFields } from "../http";
import { pdf, type Row } from "../pdf";
import { faqs } from "./faqs";
import { friendByCode, friendByContact, friends, masked, written } from "./friends";
import { infoOf } from "./info";
import { checkLimit } from "./limits";
import { newCode, type Party, purseOf, shownMovement, shownRequest } from "./purse";
import {
  askForCode,
  confirmTransfer,
  findMovement,
  findOpenRequest,
  findRequest,
  movementsOf,
  requestsOf,
  topUp,
  transfer,
} from "./transfers";

/**
 * The type is a promise by the caller, not a check: a field may be missing or hold something else,
 * which is why amounts go through Number first.
 */
const read = <Body>(call: Call) => readFields(call) as Partial<Body>;

/** Whom the customer means: somebody with an account, or else somebody to invite. */
function partyOf(
  call: Call,
  { customerCode, phoneNumber, email, mappedName }: Partial<MoneyTransferPayload>,
): Party {
  const typed = phoneNumber || email;
  // A customer code goes before whatever was typed. If nobody has that code, the typed contact can
  // still serve as a stranger's.
  const friend = customerCode ? friendByCode(customerCode) : friendByContact(typed);
  // A friend chosen by code alone is reached by phone number; a stranger's contact has to be
  // readable as a number or an address.
  const contact = friend ? typed || friend.phoneNumber : readIdentifier(typed);
  if (!contact) throw badRequest("We can't reach anybody there.", "لا يمكننا الوصول إلى أحد هناك.");
  const { email: ownEmail, primaryPhoneNumber } = accountOf(call).customer;
  // The contact can't be empty by now, so a detail that the account lacks doesn't match by
  // accident.
  if ([ownEmail, primaryPhoneNumber].includes(contact)) {
    throw new Refusal(400, { en: "That's you. Choose somebody else.", ar: "هذا أنت. اختر شخصًا آخر." });
  }
  // The friend is spread first, so that the contact and name chosen here win. A stranger ends up
  // without a customerCode, and that is how lookUp and recents tell them apart.
  return { ...friend, contact: written(contact), name: mappedName || friend?.name || written(contact) };
}

function lookUp(call: Call): MoneyRecipientData {
  const party = partyOf(call, read<MoneyRecipientRequest>(call));
  // An empty code tells the app that this is somebody to invite. There is no name to mask then, so
  // the contact goes back as it is written.
  return party.customerCode
    ? { maskedName: masked(party.name), customerCode: party.customerCode }
    : { maskedName: party.contact, customerCode: "" };
}

function recents(call: Call): MoneyRecentRecipient[] {
  const met = movementsOf(call).flatMap(({ type, party }) => (type === "sent" && party ? [party] : []));
  // The set keeps the first place of each code, so whoever was sent to several times appears once,
  // and the order of the movements stays. Strangers have no code and drop out, as does the coffee
  // merchant, who isn't among the friends.
  const codes = new Set(met.flatMap(({ customerCode }) => customerCode ?? []));
  return [...codes]
    .flatMap((code) => friends.filter(({ customerCode }) => customerCode === code))
    .slice(0, Number(call.query.get("count")) || undefined)
    .map(({ customerCode, name, email, phoneNumber }) => ({
      customerCode,
      name,
      email,
      phoneNumber: written(phoneNumber),
    }));
}

/**
 * Serves both transfer and transfer_invite: partyOf decides whether an account stands behind the
 * contact, not the address that was called. Without a topupAmount nothing is topped up.
 */
function send(call: Call) {
  const wish = read<MoneyTransferPayload>(call);
  return transfer(call, {
    to: partyOf(call, wish),
    sum: fils(Number(wish.amount)),
    topup: fils(Number(wish.topupAmount ?? 0)),
    message: wish.message,
    method: wish.paymentMethod,
  });
}

function accept(call: Call) {
  const { transferRequestCode, topupAmount } = read<MoneyAcceptCreditsRequestPayload>(call);
  const request = findOpenRequest(call, transferRequestCode);
  // Whoever asked becomes the one who is paid. Sum and message come from the stored request, so
  // the body can't change them; it decides just how much is topped up.
  const { party: to, sum, message } = request;
  return transfer(call, { to, sum, topup: fils(Number(topupAmount)), message, request });
}

function ask(call: Call) {
  const wish = read<MoneyCreditsRequestPayload>(call);
  const sum = fils(Number(wish.amount));
  // The limit and the party are both checked before the request is stored, so a refusal leaves the
  // purse as it was.
  checkLimit(call, "request", sum);
  const request = {
    code: newCode("RQ"),
    type: "sent" as const,
    sum,
    status: "PENDING" as const,
    at: Date.now(),
    party: partyOf(call, wish),
    message: wish.message,
  };
  // In front, so the purse has the newest request first.
  purseOf(call).requests.unshift(request);
  return shownRequest(request, call);
}

/**
 * Pages count from 1: page 3 with 10 to a page takes entries 20 to 29. A missing or zero field
 * falls back to page 1 or 20 entries, and a page past the end is an empty list.
 */
function pageOf<Entry, Shown>(call: Call, all: readonly Entry[], show: (entry: Entry, call: Call) => Shown) {
  const { pageNo, perPage } = readFields(call);
  const size = Number(perPage) || 20;
  const from = ((Number(pageNo) || 1) - 1) * size;
  return json(all.slice(from, from + size).map((entry) => show(entry, call)));
}

function statusOfTopUp(call: Call): MoneyTopupStatusData {
  const { code, status, sum } = findMovement(call, readFields(call).topupCode);
  // The purse tells a waiting top-up from a waiting transfer, while the app knows one word for
  // both. Other statuses pass unchanged.
  return { status: status === "TOPUP_PENDING" ? "PENDING" : status, topupCode: code, amount: amountOf(sum) };
}

function statusOfTransfer(call: Call): MoneyTransferStatusData {
  const { code, status, sum, party } = findMovement(call, readFields(call).transferCode);
  return { status, transferCode: code, contact: party?.contact, amount: amountOf(sum) };
}

const terms: readonly Row[] = [
  ["1. Credits are for you and your friends. They can't be paid out in cash."],
  ["2. A transfer that has arrived can't be taken back. Ask your friend instead."],
  ["3. Larger transfers are confirmed with a code. Never tell it to anyone."],
  ["4. Credits for somebody without an account come back after 14 days."],
  ["5. What you top up by card stays in your balance until you spend it."],
];

const service = "/_svc/mp-payment-api-comcredit";

export const routes: Routes = {
  [`GET ${service}/transfer/config`]: (call) => json(infoOf(call)),
  [`GET ${service}/transfer/recent`]: (call) => json(recents(call)),
  [`POST ${service}/transfer/recipient`]: (call) => json(lookUp(call)),
  [`POST ${service}/transfer`]: (call) => json(send(call)),
  [`POST ${service}/transfer_invite`]: (call) => json(send(call)),
  [`POST ${service}/transfer/status`]: (call) => json(statusOfTransfer(call)),
  // First step of confirming: asks for a code. The next route takes what the customer typed. Both
  // answer with an empty object, so the state of the transfer has to be read from transfer/status.
  [`POST ${service}/transfer/verify`]: (call) => {
    askForCode(call, readFields(call).transferCode);
    return json({});
  },
  [`POST ${service}/transfer/verify/otp`]: (call) => {
    const { transferCode, otp } = readFields(call);
    confirmTransfer(call, transferCode, otp);
    return json({});
  },

  [`POST ${service}/transfer_request`]: (call) => json(ask(call)),
  [`POST ${service}/transfer_request/accept`]: (call) => json(accept(call)),
  [`POST ${service}/transfer_request/reject`]: (call) => {
    findOpenRequest(call, readFields(call).transferRequestCode).status = "REJECTED";
    return json({});
  },
  // Looks among all requests, not just open ones, so the app can still ask after an answer was
  // given.
  [`POST ${service}/transfer_request/status`]: (call) =>
    json(shownRequest(findRequest(call, readFields(call).transferRequestCode), call)),

  [`POST ${service}/topup`]: (call) => json(topUp(call, fils(Number(readFields(call).amount)))),
  [`POST ${service}/topup/status`]: (call) => json(statusOfTopUp(call)),

  [`POST ${service}/transactions/history`]: (call) => pageOf(call, movementsOf(call), shownMovement),
  [`POST ${service}/transfer_request/history`]: (call) => pageOf(call, requestsOf(call), shownRequest),
  "GET /s/app/com/Pay/*": ({ rest }) => {
    // Four names pass, AR or EN with KSA or UAE. The anchors keep longer paths out.
    if (!/^Zarn_Terms_and_Conditions_(AR|EN)_(KSA|UAE)\.docx\.pdf$/.test(rest)) throw notFound();
    return file("application/pdf", pdf("Terms of use", terms));
  },
  [`GET ${service}/p2p/faq`]: ({ language }) =>
    json(
      faqs.map(
        ({ question, answer }): MoneyFaq => ({ question: question[language], answer: answer[language] }),
      ),
    ),
};
