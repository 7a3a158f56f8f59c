/*
 * Serves the reviews that everybody can read about a product or a seller, and takes votes and
 * reports on them. Both lists end in `pageOf`, which filters, sorts and cuts them; the average and
 * the number of ratings are handed to it, not counted from the list. For products, the customer's
 * own reviews are put in front before sorting. Votes are kept as a set of review numbers, and
 * `findReview` makes the written reviews anew to look one up, so these must get the same numbers
 * each time.
 */
import type { CustomerReviewsData } from "../../src/reviews/CustomerReviewsData";
import type { ReportReasonRecord } from "../../src/reviews/ReviewRecords";
import { findProduct, type Product } from "../catalog/products";
import { customerOf } from "../customer";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "../http";
import { figuresOf, ratingsOfSeller, sellerName, sellerOfPartner } from "../sellers";
import { keyOf, ownReviews } from "./own";
import { reportReasons } from "./words";
import { breakdownOf, byHelp, type Written, writtenAbout, writtenAboutSeller } from "./written";

const trust = "/_svc/mp-trust-api";
const tongues = { en: "English", ar: "العربية", fr: "Français" } as const;

const newestFirst = (one: Written, other: Written) => Date.parse(other.createdAt) - Date.parse(one.createdAt);
const orders: Record<string, (one: Written, other: Written) => number> = {
  helpful: byHelp,
  time: newestFirst,
  // A positive result puts the other one first, so more stars lead. Equal stars make the
  // difference 0, and `byHelp` decides.
  high: (one, other) => other.rating - one.rating || byHelp(one, other),
  low: (one, other) => one.rating - other.rating || byHelp(one, other),
};

/** The page that was asked for, of the reviews that were asked for. */
function pageOf(call: Call, all: readonly Written[], rating: number, count: number) {
  const { lang = "xx", page = 1, perPage = 50, sort_filter = "helpful", ratings } = readFields(call);
  // `Object.hasOwn` keeps names that each object inherits, such as "constructor", from passing as
  // a sort order. `order` is then false and the call is refused below.
  const order = typeof sort_filter === "string" && Object.hasOwn(orders, sort_filter) && orders[sort_filter];
  // Pages count from 1, and numbers sent as text are refused.
  const isCount = (value: unknown): value is number => Number.isInteger(value) && Number(value) > 0;
  if (!order || !isCount(page) || !isCount(perPage) || perPage > 100) throw badRequest();
  // An empty list of stars means no filter, just like a missing one; "xx" does the same for the
  // language.
  const stars = Array.isArray(ratings) && ratings.length > 0 ? ratings : undefined;
  const votes = ownReviews(call).votes;
  // `filter` makes a new array, so sorting it in place leaves the caller's list alone.
  const found = all
    .filter((one) => (lang === "xx" || one.language === lang) && (!stars || stars.includes(one.rating)))
    .sort(order);
  // With 120 reviews found and 50 per page, page 3 takes those from index 100 on and `totalPages`
  // is 3. A page past the end is simply empty. `commentCount` ignores the filters, while the
  // number of pages follows them. The customer's own vote is added only here, on a copy.
  return json({
    list: found
      .slice((page - 1) * perPage, page * perPage)
      .map((one) => ({ ...one, helpfulCount: one.helpfulCount + (votes.has(one.uid) ? 1 : 0) })),
    summary: { rating, count, commentCount: all.length },
    breakdown: breakdownOf(rating, count),
    languages: Object.entries(tongues).map(([key, label]) => ({ key, label })),
    pagination: { page, totalPages: Math.ceil(found.length / perPage) },
  } satisfies CustomerReviewsData);
}

/** The customer finds what they wrote themselves among the others. */
function ownAbout({ sku }: Product, call: Call): Written[] {
  // With no order number, `keyOf` gives the ending that the keys for this sku share, so reviews
  // from different orders are all found. This relies on the sku standing last in the key. Ratings
  // without a comment are left out.
  const own = [...ownReviews(call).products].filter(
    ([key, { comment }]) => comment && key.endsWith(keyOf("", sku)),
  );
  // A single Arabic letter in the comment makes the review Arabic; everything else counts as
  // English, which matters for the language filter.
  return own.map(([key, { at, rating = 5, title, comment, displayName, isAnonymous, imageUrls }]) => ({
    uid: key.replace(" ", "-"),
    rating,
    title,
    comment,
    displayName: isAnonymous ? "•••" : displayName,
    imageUrls,
    createdAt: new Date(at).toISOString(),
    isVerifiedPurchase: true,
    helpfulCount: 0,
    language: /[\u0600-\u06FF]/.test(comment ?? "") ? "ar" : "en",
  }));
}

/** Votes and reports name a review by its number, which begins with what it is about. */
function findReview(uid: unknown): Written | undefined {
  // The first group takes as much as it can, so only the last number is cut off: `ab-12-3` gives
  // the code `ab-12`. Anything that doesn't match gives an empty code.
  const [, code = ""] = (typeof uid === "string" && /^(.+)-\d+$/.exec(uid)) || [];
  const product = findProduct(code);
  const all = product
    ? writtenAbout(product)
    : sellerName(code)
      ? writtenAboutSeller(code, figuresOf(code).rating, ratingsOfSeller(code))
      : [];
  // The code alone isn't enough: the whole number has to belong to a review that exists. What the
  // customer wrote themselves isn't searched here.
  return all.find((one) => one.uid === uid);
}

export const routes: Routes = {
  [`POST ${trust}/product-reviews/sku/list/`]: (call) => {
    const product = findProduct(String(readFields(call).sku));
    if (!product) throw notFound();
    return pageOf(
      call,
      [...ownAbout(product, call), ...writtenAbout(product)],
      product.rating,
      product.ratings,
    );
  },
  [`POST ${trust}/seller-reviews/seller/list/`]: (call) => {
    const seller = sellerOfPartner(String(readFields(call).idPartner));
    // The partner number is first turned into the seller's code, and having a name is what proves
    // that the seller exists.
    if (!sellerName(seller)) throw notFound();
    const { rating } = figuresOf(seller);
    const ratings = ratingsOfSeller(seller);
    return pageOf(call, writtenAboutSeller(seller, rating, ratings), rating, ratings);
  },

  [`POST ${trust}/review-vote/create`]: (call) => {
    customerOf(call);
    const { uid, vote } = readFields(call);
    const review = findReview(uid);
    // Only the numbers 0 and 1 count as votes; true or "1" are refused.
    if (!review || (vote !== 0 && vote !== 1)) throw badRequest();
    const { votes } = ownReviews(call);
    // The votes are a set, so voting twice counts once, and taking back a vote that was never
    // given does no harm.
    if (vote) votes.add(review.uid);
    else votes.delete(review.uid);
    // `helpfulCount` doesn't contain the customer's own vote, so adding it gives the number that
    // the list shows: 7 becomes 8 with a vote and stays 7 without.
    return json({ total_vote: review.helpfulCount + vote });
  },
  [`POST ${trust}/review-report/reasons`]: ({ language }) =>
    json(
      Object.entries(reportReasons).map(([reason_code, [title, desc, more]]) => ({
        reason_code,
        title: title[language],
        desc: desc[language],
        more_info: `<p>${more[language]}</p>`,
      })) satisfies ReportReasonRecord[],
    ),
  [`POST ${trust}/review-report/create`]: (call) => {
    customerOf(call);
    const { uid, reason_code } = readFields(call);
    if (typeof uid !== "string" || !Object.hasOwn(reportReasons, String(reason_code))) throw badRequest();
    return json({});
  },
};
