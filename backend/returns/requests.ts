/*
 * Handles returns of several items filed in one go, which are stored as separate returns sharing a
 * requestNr. Listing and changing the address therefore first gather the returns with that number
 * and then treat them as a group. Filing checks all items before it stores the first, so a request
 * is taken whole or not at all.
 */
import type { ReturnableItemList, ReturnRequestList } from "../../src/returns/ReturnData";
import { badRequest, type Call, isRecord, json, notFound, Refusal, type Routes, readFields } from "../http";
import { refundPreference } from "../preferences";
import { requestOf, returnableItemOf } from "./answers";
import { pageOf } from "./pageOf";
import { readReason } from "./readReason";
import { fileReturns, findReturnable, isAtHome, pickupAddresses, returnablesOf, returnsOf } from "./record";

const customer = "/_svc/customer-v1/customer";

function readAddress(call: Call) {
  const { idAddress } = readFields(call);
  // Compared as text, so an id matches whether it is sent as a number or as a string.
  const address = pickupAddresses(call).find(({ id }) => String(id) === String(idAddress));
  if (!address) throw badRequest();
  return address;
}

/** Several items that go back together. */
export const routes: Routes = {
  [`GET ${customer}/v2/returns`]: (call) => {
    // A Set keeps the order of first appearance, so the requests follow the order of the returns,
    // newest first.
    const numbers = new Set(returnsOf(call).map(({ requestNr }) => requestNr));
    return json({
      returns: [...numbers].flatMap((number) => {
        const own = returnsOf(call).filter(({ requestNr }) => requestNr === number);
        return requestOf(own, call) ?? [];
      }),
      addresses: pickupAddresses(call),
    } satisfies ReturnRequestList);
  },
  [`GET ${customer}/returnable`]: (call) => {
    const all = returnablesOf(call).filter(({ eligibility }) => eligibility === "returnable");
    const { entries, totalPages } = pageOf(call, all);
    return json({
      items: entries.map((one) => returnableItemOf(one, call)),
      totalPages,
      addresses: pickupAddresses(call),
      refundPref: refundPreference(call),
    } satisfies ReturnableItemList);
  },
  [`POST ${customer}/returns`]: (call) => {
    const { items } = readFields(call);
    if (!Array.isArray(items) || items.length === 0 || !items.every(isRecord)) throw badRequest();
    // findReturnable looks only at returns already stored, so it would accept the same piece twice
    // within one request.
    if (new Set(items.map(({ itemId }) => itemId)).size < items.length) throw badRequest();
    const address = readAddress(call);
    // A refusal for any item throws out of this map, before fileReturns has stored anything.
    const requests = items.map((fields) => {
      const { order, item } = findReturnable(call, fields.itemId);
      return { order, item, address, photos: [], answers: [], ...readReason(call, item, fields) };
    });
    return json({ returnNr: fileReturns(call, requests) });
  },
  [`POST ${customer}/return-request/*`]: (call) => {
    const [number, subject] = call.rest.split("/");
    const own = returnsOf(call).filter(({ requestNr }) => requestNr === number);
    if (own.length === 0 || subject !== "address") throw notFound();
    // One piece still waiting is enough, and the new address then goes to each return of the
    // request. A request whose pieces are all cancelled or declined is refused here too.
    if (!own.some(isAtHome)) {
      throw new Refusal(409, { en: "The driver has been already.", ar: "تم استلام المنتج بالفعل." });
    }
    const address = readAddress(call);
    for (const one of own) one.address = address;
    return json({});
  },
};
