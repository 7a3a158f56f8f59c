/*
 * Answers the three requests about warranty claims: those already made, what can still be claimed,
 * and a new claim. The claimable list hands out the item, type, reason and address codes that the
 * claim request must send back. That request checks the codes and the note here, and leaves it to
 * fileClaim to decide whether the item may be claimed. Texts are looked up per call, so one claim
 * can be shown in either language.
 */
import type { ClaimableList, ClaimData, ClaimList } from "../../src/claims/ClaimData";
import { dateText } from "../clock";
import { badRequest, type Call, isRecord, json, type Routes, readFields } from "../http";
import { itemOf, sellerOf } from "../orders/answers";
import { day } from "../orders/record";
import { addressLine } from "../orders/shownAddress";
import { pageOf } from "../returns/pageOf";
import { pickupAddresses } from "../returns/record";
import type { Words } from "../words";
import { type Claim, claimablesOf, claimsOf, fileClaim } from "./record";
import { claimTypes, reasons, statuses } from "./words";

const customer = "/_svc/customer-v1/customer";
/**
 * Sent to the app with the claimable list and enforced again when a claim comes in. Both ends are
 * allowed: 10 and 500 characters pass.
 */
const noteLimits = { min: 10, max: 500 };

const yearOf = ({ createdAt }: Claim) => String(new Date(createdAt).getUTCFullYear());

/**
 * No status is stored; it follows from the claim's age. After 5 minutes the last step reached is
 * the one from minute 2, so "Approved" shows. This needs the steps in rising order.
 */
function statusOf({ createdAt }: Claim, { language }: Call): string | undefined {
  const minutes = (Date.now() - createdAt) / 60_000;
  return statuses.findLast(([from]) => minutes >= from)?.[1][language];
}

function claimRecord(claim: Claim, call: Call): ClaimData {
  const { nr, createdAt, order, item, address, note } = claim;
  const { language } = call;
  const { title, imageKey } = itemOf(item, order, call);
  return {
    claimNr: nr,
    createdAt: dateText(createdAt, call),
    shippingAddress: {
      name: [address.firstName, address.lastName].filter(Boolean).join(" "),
      recipientName: address.recipientName,
      address: addressLine(address, call),
    },
    items: [
      {
        itemId: item.nr,
        imageKey,
        title,
        orderNr: order.nr,
        claimStatus: statusOf(claim, call),
        storeName: sellerOf(item, call),
        reason: reasons[claim.reason]?.[language],
        note,
        claimTitle: claimTypes[claim.type]?.name[language],
      },
    ],
  };
}

const named = (table: Record<string, Words>, { language }: Call) =>
  Object.entries(table).map(([code, name]) => ({ code, name: name[language] }));

export const routes: Routes = {
  [`GET ${customer}/claim-requests`]: (call) => {
    // Claims come newest first and a Set keeps that order, so years[0] is the latest year and
    // serves when the query names none. Without claims both the years and the list are empty.
    const years = [...new Set(claimsOf(call).map(yearOf))];
    const year = call.query.get("year") ?? years[0];
    // Filtered before paging, so that totalPages counts the chosen year alone.
    const { entries, totalPages } = pageOf(
      call,
      claimsOf(call).filter((claim) => yearOf(claim) === year),
    );
    return json({
      claims: entries.map((claim) => claimRecord(claim, call)),
      filters: { year: years.map((key) => ({ key, name: key })) },
      totalPages,
    } satisfies ClaimList);
  },

  [`GET ${customer}/claimable`]: (call) => {
    const { entries, totalPages } = pageOf(call, claimablesOf(call));
    return json({
      items: entries.map(({ item, order }) => {
        const { title, imageKey } = itemOf(item, order, call);
        // Each type runs out its own number of days after the order was placed: 180 days from 1
        // January 2026 end on 30 June.
        return {
          itemId: item.nr,
          imageKey,
          title,
          orderNr: order.nr,
          claimTypesAvailable: Object.entries(claimTypes).map(([claimTypeId, { name, days }]) => ({
            claimTypeId,
            claimType: name[call.language],
            claimTypeExpiry: dateText(order.placedAt + days * day, call),
          })),
        };
      }),
      totalPages,
      reasons: named(reasons, call),
      misc: { comment_char_limit: noteLimits },
      addresses: pickupAddresses(call),
    } satisfies ClaimableList);
  },

  [`POST ${customer}/claim`]: (call) => {
    const { idAddress, items } = readFields(call);
    // Compared as text, so an id may arrive as a number or a string.
    const address = pickupAddresses(call).find(({ id }) => String(id) === String(idAddress));
    // The first entry is the one that is filed. Anything but an array leaves entry undefined.
    const [entry] = Array.isArray(items) ? items : [];
    if (!address || !isRecord(entry)) throw badRequest();
    const { itemId, claimTypeId: type, reasonCode: reason, note } = entry;
    // hasOwn looks at the table's own keys, so an inherited name such as "toString" is refused.
    if (typeof type !== "string" || !Object.hasOwn(claimTypes, type)) throw badRequest();
    if (typeof reason !== "string" || !Object.hasOwn(reasons, reason)) throw badRequest();
    if (typeof note !== "string" || note.length < noteLimits.min || note.length > noteLimits.max) {
      throw badRequest("Please describe what is wrong.", "يرجى وصف المشكلة.");
    }
    // itemId goes on unchecked; fileClaim compares it with the ids of claimable items and refuses
    // the rest.
    return json({ claimNr: fileClaim(call, itemId, { address, type, reason, note }).nr });
  },
};
