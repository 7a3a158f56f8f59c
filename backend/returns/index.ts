/*
 * Answers the calls for returning a single item, and gathers the photo, chat and request routes
 * into one table with its own. A return begins in create, which checks the whole form before
 * fileReturns stores it. The other routes look the return up with findReturn and work out its
 * progress from the clock, so no step here moves it forward. Cancelling is the exception, as it
 * sets a flag on the stored record that the state is then read from.
 */
import type { PickupStep, ReturnableProductList, ReturnList } from "../../src/returns/ReturnData";
import { badRequest, type Call, isRecord, json, Refusal, type Routes, readFields } from "../http";
import { writtenPrice } from "../orders/invoice";
import { pdf, type Row } from "../pdf";
import { hasPhoto, newUploadAddress, routes as photos } from "../storedPhotos";
import { detailsOf, photosNeeded, returnableOf, returnOf } from "./answers";
import { routes as chat } from "./chat";
import { pageOf } from "./pageOf";
import { readReason } from "./readReason";
import {
  fileReturns,
  findReturn,
  findReturnable,
  hasReached,
  isAtHome,
  pickupAddresses,
  type ReturnStage,
  refundOf,
  returnablesOf,
  returnsOf,
  timeOf,
} from "./record";
import { routes as requests } from "./requests";
import { questions, stageWords } from "./words";

const service = "/_svc/mp-aftersales-api-returnsexternal/return_item";
const mostPhotos = 5;

const readAnswers = (value: unknown) => {
  if (!Array.isArray(value)) throw badRequest();
  return value.map((answer) => {
    // An answer that isn't a record becomes an empty one, so its missing code fails the next check
    // as a bad request instead of breaking the destructuring.
    const { questionCode: code, isPositive } = isRecord(answer) ? answer : {};
    if (typeof code !== "string" || !Object.hasOwn(questions, code) || typeof isPositive !== "boolean") {
      throw badRequest();
    }
    return { code, isPositive };
  });
};

function create(call: Call) {
  const fields = readFields(call);
  const { order, item } = findReturnable(call, fields.mpItemNr);
  const address = pickupAddresses(call).find(({ addressCode }) => addressCode === fields.addressCode);
  const { imagesUrl } = fields;
  if (!address || !Array.isArray(imagesUrl) || imagesUrl.length > mostPhotos) throw badRequest();
  if (!address.isPhoneVerified) {
    throw new Refusal(409, {
      en: "Please verify your phone number first.",
      ar: "يرجى توثيق رقم هاتفك أولًا.",
    });
  }
  // Each address sent must have its photo, and there must be as many as the item needs. Three
  // addresses with two photos fail as 2 < 3; no address where one photo is needed fails as 0 < 1.
  const received = imagesUrl.filter(hasPhoto);
  if (received.length < Math.max(imagesUrl.length, photosNeeded(item))) {
    throw badRequest(
      "Not all photos have arrived. Please try again.",
      "لم تصل كل الصور. يرجى المحاولة مرة أخرى.",
    );
  }
  const answers = readAnswers(fields.answers);
  const why = readReason(call, item, fields);
  // Filing comes last because each check above can throw; a refused form thus leaves no return
  // behind and the item can be tried again.
  const nr = fileReturns(call, [{ order, item, address, photos: received, answers, ...why }]);
  return json({ return_item_nr: nr });
}

/**
 * The steps are shown in the order in which stageWords lists its keys. Object.keys gives plain
 * strings, hence the cast.
 */
const allStages = Object.keys(stageWords) as ReturnStage[];

export const routes: Routes = {
  ...photos,
  ...chat,
  ...requests,

  [`GET ${service}/list`]: (call) => {
    const { entries, totalPages } = pageOf(call, returnsOf(call));
    return json({
      items: entries.map((one) => returnOf(one, call)),
      totalPages,
      isTrackingAvailable: true,
    } satisfies ReturnList);
  },
  [`GET ${service}/returnable`]: (call) => {
    const { entries, totalPages } = pageOf(call, returnablesOf(call));
    const items = entries.map((one) => returnableOf(one, call));
    return json({ items, totalPages } satisfies ReturnableProductList);
  },
  [`GET ${service}/details/*`]: (call) => json(detailsOf(findReturn(call, call.rest), call)),
  [`GET ${service}/track_pickup/*`]: (call) => {
    const one = findReturn(call, call.rest);
    const steps = allStages.map((stage): PickupStep => {
      const { title, description } = stageWords[stage];
      // hasReached is false until a return is approved, and again once it is cancelled. Without
      // the exception the first step would have no time in those states, though the return was
      // submitted.
      const isDone = stage === "submitted" || hasReached(one, stage);
      return {
        title: title[call.language],
        description: description[call.language],
        time: isDone ? new Date(timeOf(one, stage)).toISOString() : undefined,
      };
    });
    return json({ steps });
  },

  [`POST ${service}/get-signed-url`]: (call) => {
    const { count } = readFields(call);
    returnsOf(call);
    if (typeof count !== "number" || !Number.isInteger(count) || count < 1 || count > mostPhotos) {
      throw badRequest();
    }
    return json({ signed_urls: Array.from({ length: count }, () => newUploadAddress("returns")) });
  },
  [`POST ${service}/create`]: create,
  [`POST ${service}/cancel`]: (call) => {
    const one = findReturn(call, readFields(call).returnItemNr);
    // False from six minutes after filing, and also for a return that is cancelled or declined, so
    // cancelling twice is refused as well.
    if (!isAtHome(one)) {
      throw new Refusal(409, {
        en: "It is on its way back already and can't be cancelled any more.",
        ar: "المنتج في طريق العودة ولا يمكن إلغاء الإرجاع الآن.",
      });
    }
    // The record stays in the list. returnablesOf passes over cancelled returns, so the item can
    // be offered for return again.
    one.isCancelled = true;
    return json({});
  },

  "GET /credit-notes/*": (call) => {
    const one = findReturn(call, call.rest);
    const { nr, order, item } = one;
    const refund = refundOf(one);
    // The refund leaves out what a coupon paid: a price of 100 with a refund of 90 gives a coupon
    // row of -10. At zero the row is dropped.
    const byCoupon = item.price - refund;
    const rows: Row[] = [
      [`Return ${nr}`],
      [`Order ${order.nr}`],
      [],
      [`1 x ${item.line.product.name.en}`, writtenPrice(item.price, order)],
      ...(byCoupon ? [["Coupon", writtenPrice(-byCoupon, order)] satisfies Row] : []),
      [],
      ["Returned to you", writtenPrice(refund, order)],
    ];
    return {
      status: 200,
      headers: { "content-type": "application/pdf", "cache-control": "no-store" },
      body: pdf("Credit note", rows),
    };
  },
};
