/*
 * Lets a customer rate the sellers, products and delivery of an order, and decides when to remind
 * them of it. The list calls build their records from the order and put in what `ownReviews(call)`
 * holds; the create calls check the input and write to the same maps, so a saved review shows up
 * in the next list. That works only as long as both sides build the same key: order and partner,
 * order and sku, or the shipment number alone. Photos go first: the app asks for upload addresses,
 * and the review is accepted only once `hasPhoto` knows each picture.
 */
import type {
  DeliveryReview,
  ProductReview,
  ReviewableDelivery,
  ReviewableList,
  ReviewableProduct,
  ReviewableSeller,
  ReviewedItem,
  ReviewReminderData,
  SellerReview,
} from "../../src/reviews/ReviewRecords";
import { sellerWith } from "../catalog/offers";
import { findProduct } from "../catalog/products";
import { customerOf, signedInCustomer } from "../customer";
import { badRequest, type Call, isRecord, json, type Routes, readFields } from "../http";
import { deliveryMessage, itemOf, shipmentOf } from "../orders/answers";
import {
  activeItems,
  day,
  deliveredTo,
  findOrder,
  isExpress,
  type Order,
  type OrderedItem,
} from "../orders/record";
import { cdn } from "../pictures/addresses";
import { sellerName } from "../sellers";
import { hasPhoto, newUploadAddress } from "../storedPhotos";
import type { Words } from "../words";
import { keyOf, ownReviews } from "./own";
import { deliveryPrompts, deliveryTags, productPrompts, sellerPrompts, tooLate } from "./words";

const trust = "/_svc/mp-trust-api";
/**
 * Measured from the moment the order was placed, not from its delivery; see `rules`.
 */
const ratedFor = 30 * day;
/**
 * Holds for each text that goes through `readText`, so also for titles and display names.
 */
const longestComment = 1000;
/**
 * The limit applies twice: when upload addresses are handed out and when the review is saved.
 */
const mostPhotos = 5;

/**
 * Picks one language out of a table of words and keeps the keys: `{ a: { en: "Yes", ar: "نعم" } }`
 * becomes `{ a: "Yes" }` for a call in English.
 */
const speak = (texts: Record<string, Words>, { language }: Call): Record<string, string> =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, text[language]]));

/**
 * The order number comes from the body of the call, not from its path. A missing one becomes the
 * text "undefined" and is looked up like any other.
 */
function orderOf(call: Call): Order {
  customerOf(call);
  return findOrder(call, String(readFields(call).orderNr));
}

/** What was asked for comes first. */
const firstOf = <Entry>(entries: readonly Entry[], isAsked: (entry: Entry) => boolean): Entry[] => [
  ...entries.filter(isAsked),
  ...entries.filter((entry) => !isAsked(entry)),
];

/**
 * The part that sellers, products, deliveries and the reminder have in common. `imageKey` is
 * passed on as `itemOf` gives it; only `productsOf` turns it into a full address afterwards. The
 * delivery message is wrapped in a paragraph because the field carries markup.
 */
function reviewedItem(item: OrderedItem, order: Order, call: Call): ReviewedItem {
  const { brand, title, imageKey } = itemOf(item, order, call);
  const message = deliveryMessage(order, call);
  const { sku } = item.line.product;
  return {
    skuConfig: sku,
    catalogCode: "zarn",
    brand,
    title,
    imageKey,
    estimatedDelivery: `<p>${message}</p>`,
  };
}

/** Older orders can only be talked about. */
const rules = (order: Order, hasReview: boolean, { language }: Call) => {
  // The comparison is strict, so an order exactly `ratedFor` old is already too late. From then on
  // the customer is pointed to support, and the note that explains it is added only where there is
  // no review to show instead.
  const isReviewable = Date.now() - order.placedAt < ratedFor;
  return {
    isReviewable,
    isContactSupport: !isReviewable,
    reviewNote: isReviewable || hasReview ? undefined : tooLate[language],
  };
};

/**
 * Makes one entry per seller, in the order in which the sellers first appear among the items. An
 * order with items from sellers A, B and A gives two entries, the first of them with two items.
 */
function sellersOf(order: Order, call: Call): ReviewableSeller[] {
  const items = activeItems(order);
  const sellerOf = ({ line }: OrderedItem) => sellerWith(line.product);
  return [...new Set(items.map(sellerOf))].map((seller) => {
    const idPartner = `p-${seller}`;
    // `createSeller` takes its `idPartner` from the entries made here, which keeps the key for
    // saving equal to this one.
    const review = ownReviews(call).sellers.get(keyOf(order.nr, idPartner));
    return {
      idPartner,
      storeName: sellerName(seller)?.[call.language],
      sellerLogo: seller === "zarn" ? undefined : `${cdn}/brand/${seller}.png`,
      items: items.filter((item) => sellerOf(item) === seller).map((item) => reviewedItem(item, order, call)),
      review,
      isCommentRequired: false,
      ...rules(order, Boolean(review), call),
    };
  });
}

const productsOf = (order: Order, call: Call): ReviewableProduct[] =>
  activeItems(order).map((item) => {
    const record = reviewedItem(item, order, call);
    const saved = ownReviews(call).products.get(keyOf(order.nr, record.skuConfig));
    // What is saved has the time `at` added to it, and this takes it off again before the review
    // goes out. The stand-by object only gives the destructuring something to work on when nothing
    // is saved; `saved && review` then still yields undefined.
    const { at, ...review } = saved ?? { at: 0 };
    return { item: { ...record, imageKey: `${cdn}/p/${record.imageKey}.png` }, review: saved && review };
  });

/**
 * A delivery is known by its shipment number alone, without the order number, because
 * `createDelivery` is given nothing else to find it by. Only express orders require a comment.
 */
function deliveryOf(order: Order, call: Call): ReviewableDelivery {
  const shipmentNr = shipmentOf(order);
  const review = ownReviews(call).deliveries.get(shipmentNr);
  return {
    shipmentNr,
    items: activeItems(order).map((item) => reviewedItem(item, order, call)),
    review,
    isCommentRequired: isExpress(order),
    ...rules(order, Boolean(review), call),
  };
}

/**
 * `Number.isInteger` is false for anything that isn't a number, so the text "5" is refused just
 * like 4.5, 0 or 6. The `Number` calls are there for the compiler and change nothing.
 */
function readRating(value: unknown): number {
  if (!Number.isInteger(value) || Number(value) < 1 || Number(value) > 5) throw badRequest();
  return Number(value);
}

/**
 * Null and a missing field count as an empty text, while any other type is refused. The length is
 * measured before trimming: 1000 letters and one space at the end are too long.
 */
function readText(value: unknown): string {
  if (value == null) return "";
  if (typeof value !== "string" || value.length > longestComment) throw badRequest();
  return value.trim();
}

/** "Layla H.", unless the app says otherwise. */
function nameOf(call: Call, given: unknown): string {
  // A given name of nothing but spaces is empty after `readText`, so the name of the account is
  // used then too.
  const { firstName = "", lastName = "" } = customerOf(call);
  return readText(given) || `${firstName} ${lastName.slice(0, 1)}.`;
}

/**
 * Anything that isn't an array counts as an empty list, so leaving out an optional list is no
 * error.
 */
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/**
 * All checks run before the review is stored, so a refused call leaves an earlier review as it
 * was. A second review of the same product in the same order replaces the first.
 */
function createProduct(call: Call) {
  const order = orderOf(call);
  const { sku, rating, title, comment, isAnonymous, displayName, imageUrls } = readFields(call);
  const product = findProduct(String(sku));
  // The product has to be among the active items of this very order. The comparison uses the sku
  // of the catalogue entry that was found, not the text that was sent.
  if (!product || !activeItems(order).some(({ line }) => line.product.sku === product.sku))
    throw badRequest();
  const photos = listOf(imageUrls);
  // An empty list passes, so photos are optional. The entries are still of unknown type at this
  // point, and the cast to `string[]` below relies on `hasPhoto` having accepted each of them.
  if (photos.length > mostPhotos || !photos.every(hasPhoto)) {
    throw badRequest("Not all photos have arrived. Please try again.", "لم تصل كل الصور. حاول مرة أخرى.");
  }
  const review: ProductReview = {
    rating: readRating(rating),
    title: readText(title),
    comment: readText(comment),
    isAnonymous: isAnonymous === true,
    displayName: nameOf(call, displayName),
    imageUrls: photos as string[],
  };
  // `at` is needed later to date the review in the public list, but it isn't part of the answer to
  // the app.
  ownReviews(call).products.set(keyOf(order.nr, product.sku), { ...review, at: Date.now() });
  return json(review);
}

function createSeller(call: Call) {
  const order = orderOf(call);
  const { idPartner, rating, lines, comment, isAnonymous, displayName } = readFields(call);
  // Looking the seller up in the list for this order proves that something was bought from them,
  // and brings the time limit along in `isReviewable`. An unknown partner and an order that is too
  // old are refused alike. Entries of `lines` that have no text as their `sku` are dropped without
  // an error.
  const seller = sellersOf(order, call).find((one) => one.idPartner === idPartner);
  if (!seller?.isReviewable) throw badRequest();
  const review: SellerReview = {
    rating: readRating(rating),
    comment: readText(comment),
    isAnonymous: isAnonymous === true,
    displayName: nameOf(call, displayName),
    lines: listOf(lines).flatMap((line) =>
      isRecord(line) && typeof line.sku === "string"
        ? [{ sku: line.sku, catalogCode: "zarn", isAsDescribed: Boolean(line.isAsDescribed) }]
        : [],
    ),
  };
  ownReviews(call).sellers.set(keyOf(order.nr, seller.idPartner), review);
  return json(review);
}

function createDelivery(call: Call) {
  const { shipmentNr, rating, tags } = readFields(call);
  // The call names a shipment instead of an order, so the search runs over what was delivered to
  // this customer.
  const order = deliveredTo(call).find((one) => shipmentOf(one) === shipmentNr);
  if (!order || !deliveryOf(order, call).isReviewable) throw badRequest();
  // Filtering the known tags, not the sent ones, drops unknown codes and gives the result the
  // order of `deliveryTags`. A tag is accepted whatever rating it is listed under.
  const known = Object.values(deliveryTags).flatMap((reasons) => Object.keys(reasons));
  const review: DeliveryReview = {
    rating: readRating(rating),
    tags: known.filter((tag) => listOf(tags).includes(tag)),
  };
  ownReviews(call).deliveries.set(shipmentOf(order), review);
  return json(review);
}

/** Who comes back for the third time is asked, and then not again for as long as a day lasts here. */
const patience = { starts: 3, pause: 20 * 60_000 };

/**
 * Each check counts as a start, so calling this has an effect even when no reminder comes of it.
 * Guests are answered before anything is counted.
 */
function remind(call: Call): ReviewReminderData {
  if (!signedInCustomer(call)) return { isEnabled: false, items: [] };
  const own = ownReviews(call);
  own.starts++;
  const items = deliveredTo(call).flatMap((order) =>
    activeItems(order)
      .filter(({ line }) => !own.products.has(keyOf(order.nr, line.product.sku)))
      .map((item) => {
        const { idPartner, unitPrice } = itemOf(item, order, call);
        return { ...reviewedItem(item, order, call), orderNr: order.nr, idPartner, unitPrice };
      }),
  );
  // The count is never set back, so after the third start only the pause matters. If the third
  // start is due, a fourth one five minutes later isn't, and one 21 minutes later is again.
  const isDue = own.starts >= patience.starts && Date.now() - own.remindedAt > patience.pause;
  if (isDue) own.remindedAt = Date.now();
  return { isEnabled: isDue && items.length > 0, items };
}

export const routes: Routes = {
  [`POST ${trust}/seller-reviews/list`]: (call) => {
    const { idPartner } = readFields(call);
    return json({
      data: firstOf(sellersOf(orderOf(call), call), (seller) => seller.idPartner === idPartner),
      prompts: speak(sellerPrompts, call),
    } satisfies ReviewableList<ReviewableSeller>);
  },
  [`POST ${trust}/seller-reviews/create`]: createSeller,

  [`POST ${trust}/product-reviews/list`]: (call) => {
    // Going through `findProduct` compares the catalogue's own sku. If nothing is found, no entry
    // matches and the order of the list stays as it is.
    const asked = findProduct(String(readFields(call).sku))?.sku;
    return json({
      data: firstOf(productsOf(orderOf(call), call), ({ item }) => item.skuConfig === asked),
      prompts: speak(productPrompts, call),
    } satisfies ReviewableList<ReviewableProduct>);
  },
  [`POST ${trust}/product-reviews/get-signed-url`]: (call) => {
    customerOf(call);
    const files = listOf(readFields(call).files);
    if (files.length > mostPhotos) throw badRequest();
    // The file name is sent back with its address so that the app can tell which picture goes
    // where.
    return json({
      signedUrls: files.map((filename) => ({ filename, signedUrl: newUploadAddress("reviews") })),
    });
  },
  [`POST ${trust}/product-reviews/create`]: createProduct,

  [`POST ${trust}/delivery-reviews/list`]: (call) => {
    // Turns the table of tags into lists that keep their order, one per quality, each entry with
    // its title in the customer's language and its code as `value`.
    const tags = Object.fromEntries(
      Object.entries(deliveryTags).map(([quality, reasons]) => [
        quality,
        Object.entries(reasons).map(([value, title]) => ({ title: title[call.language], value })),
      ]),
    );
    // An order has a single delivery here, wrapped in a list to give the answer the same shape as
    // the other two.
    return json({ data: [deliveryOf(orderOf(call), call)], prompts: speak(deliveryPrompts, call), tags });
  },
  [`POST ${trust}/delivery-reviews/create`]: createDelivery,

  [`POST ${trust}/review-reminder/check`]: (call) => json(remind(call)),
};
