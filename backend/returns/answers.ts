/*
 * Turns the records of returns and returnable items into the shapes that the app reads, in the
 * language of the call. `returnOf` gives the short form of a return, which `detailsOf` extends and
 * `requestOf` gathers for all that was asked for together. On the other side, `returnableOf` and
 * `returnableItemOf` describe what may still be sent back and for which reasons. How far a return
 * has come is worked out by the record's functions, such as `hasReached` and `isAtHome`, and
 * decides which fields are filled.
 */
import type {
  ReturnableItemData,
  ReturnableProductData,
  ReturnDetailsData,
  ReturnItemData,
  ReturnProduct,
  ReturnReason,
  ReturnRequestData,
} from "../../src/returns/ReturnData";
import { dayOf } from "../catalog/times";
import { dateText } from "../clock";
import type { Call } from "../http";
import { itemOf } from "../orders/answers";
import type { Order, OrderedItem } from "../orders/record";
import { addressLine } from "../orders/shownAddress";
import { viewAddress } from "../storedPhotos";
import {
  addressNow,
  hasReached,
  isAtHome,
  pickupAddresses,
  type Return,
  type Returnable,
  stateOf,
} from "./record";
import { creditNote, policy, questions, reasons, statusWords } from "./words";

const documents = "https://api-app.zarn.example/credit-notes";

/**
 * Picks the fields by name, so that nothing else of the order's item gets into answers about
 * returns. The item and order numbers are added under the names used there.
 */
function productOf(item: OrderedItem, order: Order, call: Call): ReturnProduct {
  const record = itemOf(item, order, call);
  const { title, brand, storeName, imageKey, unitPrice, flags, offerCode, skuConfig } = record;
  const product = { title, brand, storeName, imageKey, unitPrice, flags, offerCode, skuConfig };
  return { ...product, mpItemNr: item.nr, orderNr: order.nr };
}

/**
 * The parcel's number is the return's with its first character replaced: "R1042" would give
 * "W1042". It needs no storing, but it changes if the return's number does.
 */
export const parcelOf = ({ nr }: Return) => `W${nr.slice(1)}`;

/**
 * Messages may carry a time still to come, and until then they count neither as a chat begun nor
 * as unread. With `readAt` at 100 and the clock at 200, a seller's message from 150 is unread, one
 * from 100 is read and one for 250 doesn't count yet. The parcel's number appears once the pick-up
 * is arranged.
 */
export function returnOf(one: Return, call: Call): ReturnItemData {
  const { language } = call;
  const state = stateOf(one);
  // Every state needs its entry in `statusWords`; without one, taking it apart here would throw.
  const { name, description } = statusWords[state];
  const address = addressNow(one, call);
  const { phone, isPhoneVerified, label } = address;
  return {
    returnItemNr: one.nr,
    itemCreatedAt: new Date(one.createdAt).toISOString(),
    pickupAddress: { address: addressLine(address, call), phone, isPhoneVerified, label },
    reason: reasons[one.reason]?.name[language],
    status: { code: state, displayName: name[language], description: description[language] },
    productDetails: productOf(one.item, one.order, call),
    isChatInitiated: one.messages.some(({ at }) => at <= Date.now()),
    numberOfUnreadMessages: one.messages.filter(
      ({ sender, at }) => sender === "seller" && at <= Date.now() && at > one.readAt,
    ).length,
    rtcAwbNr: hasReached(one, "arranged") ? parcelOf(one) : undefined,
  };
}

/**
 * Adds to the short form what only the page of one return shows. The pick-up notice needs both an
 * arranged pick-up and a thing still at home, so it goes away after collection, while the credit
 * note's address waits for the refund.
 */
export function detailsOf(one: Return, call: Call): ReturnDetailsData {
  const { language } = call;
  // The driver's day is the one that holds the moment 24 hours after the return was asked for.
  const due = dayOf(one.createdAt + 24 * 60 * 60_000, call);
  return {
    ...returnOf(one, call),
    subReason: reasons[one.reason]?.subReasons?.[one.subReason ?? ""]?.[0][language],
    note: one.note,
    images: one.photos.map(viewAddress),
    isCancellable: isAtHome(one),
    pickupArranged:
      hasReached(one, "arranged") && isAtHome(one)
        ? {
            pickupArrangedTitle: { en: "Your pick-up is arranged", ar: "تم ترتيب الاستلام" }[language],
            pickupArrangedDesc: { en: `The driver comes ${due}.`, ar: `يصل المندوب ${due}.` }[language],
          }
        : undefined,
    creditNoteUrl: hasReached(one, "refunded") ? `${documents}/${one.nr}` : undefined,
    answers: one.answers.map(({ code, isPositive }) => ({
      questionCode: code,
      questionTitle: questions[code]?.text[language],
      isPositive,
    })),
  };
}

/**
 * Sends the whole set of questions with the code to start from, and the reader follows the codes
 * from answer to answer. A null means that this answer leads to no further question. A reason
 * without a first question gets no set at all.
 */
const questionsFor = (first: string | undefined, { language }: Call): ReturnReason["questions"] =>
  first
    ? {
        startQuestionCode: first,
        questions: Object.fromEntries(
          Object.entries(questions).map(([questionCode, { text, yes, no }]) => [
            questionCode,
            {
              questionCode,
              question: text[language],
              positiveNextQuestion: yes ?? null,
              negativeNextQuestion: no ?? null,
            },
          ]),
        ),
      }
    : undefined;

/** Only what comes in sizes can have the wrong one. */
export const reasonsFor = ({ line }: OrderedItem, call: Call): ReturnReason[] =>
  Object.entries(reasons)
    .filter(([code]) => code !== "size" || line.product.sizes.length > 0)
    .map(([code, { name, subReasons = {}, firstQuestion }]) => ({
      code,
      name: name[call.language],
      subReasonList: Object.entries(subReasons).map(([subCode, [subName, isNoteMandatory = false]]) => ({
        code: subCode,
        name: subName[call.language],
        isNoteMandatory,
      })),
      questions: questionsFor(firstQuestion, call),
    }));

/**
 * One photo for things that come in sizes, none for the rest.
 */
export const photosNeeded = ({ line }: OrderedItem): number => (line.product.sizes.length > 0 ? 1 : 0);

/**
 * Any eligibility other than these two is worded as open, with the last day for returning.
 */
function messageOf({ eligibility, until }: Returnable, call: Call): string {
  const { language } = call;
  if (eligibility === "expired") {
    return { en: "The time for returns is over", ar: "انتهت مدة الإرجاع" }[language];
  }
  if (eligibility === "not_eligible") return { en: "Can't be returned", ar: "لا يمكن إرجاعه" }[language];
  return { en: `Until ${dayOf(until, call)}`, ar: `حتى ${dayOf(until, call)}` }[language];
}

const policyLines = ({ language }: Call) => policy.lines.map((line) => line[language]);

/**
 * Everything needed to ask for a return of one item. The pick-up address offered is the order's
 * own if it is still among the customer's pick-up addresses, or else the first of them; with an
 * empty list it is undefined.
 */
export function returnableOf(one: Returnable, call: Call): ReturnableProductData {
  const { item, order, eligibility } = one;
  const addresses = pickupAddresses(call);
  return {
    productDetails: productOf(item, order, call),
    eligibility,
    message: messageOf(one, call),
    reasonList: reasonsFor(item, call),
    policy: { title: policy.title[call.language], desc: policyLines(call) },
    minimumNumberOfImagesRequired: photosNeeded(item),
    maximumNumberOfImages: 5,
    isQcAnswersRequired: true,
    shippingAddress: addresses.find(({ id }) => id === order.address.id) ?? addresses[0],
  };
}

export function returnableItemOf({ item, order }: Returnable, call: Call): ReturnableItemData {
  // The same reasons as in `returnableOf`, without their questions. The policy likewise goes as
  // bare lines with no title.
  const reasonList = reasonsFor(item, call).map(({ code, name, subReasonList }) => ({
    code,
    name,
    subReasonList,
  }));
  return { ...productOf(item, order, call), itemId: item.nr, reasonList, policy: policyLines(call) };
}

/** What was asked for together. */
export function requestOf(returns: readonly Return[], call: Call): ReturnRequestData | undefined {
  // The first return speaks for all: its request number, date and address stand for the whole, so
  // the list must hold returns of one request. An empty list gives undefined. The address may
  // change while at least one thing is still at home, and only refunded returns bring a credit
  // note.
  const [first] = returns;
  if (!first) return undefined;
  const address = addressNow(first, call);
  return {
    returnNr: first.requestNr,
    createdAt: dateText(first.createdAt, call),
    documents: returns
      .filter((one) => hasReached(one, "refunded"))
      .map((one) => ({ name: `${creditNote[call.language]} ${one.nr}`, url: `${documents}/${one.nr}` })),
    isAllowAddressChange: returns.some(isAtHome),
    shippingAddress: { ...address, address: addressLine(address, call) },
    items: returns.map((one) => returnOf(one, call)),
  };
}
