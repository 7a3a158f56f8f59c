/*
 * Asks customers about orders that have come, shows the rating form and keeps what they answer.
 * Each request finds its order through the book in `orders.ts`, and the answer is written straight
 * onto that order as `review`, or as `isLeftAlone` when the callout is hidden. `canBeRated` is the
 * one gate: it decides whether the callout appears, whether the order page invites a rating or a
 * change, and whether `submit` accepts one.
 */
import type {
  InstantOrderRatingCallout,
  InstantOrderRatingForm,
  InstantOrderRatingInfo,
  InstantOrderRatingSuccessConfig,
  InstantOrderRatingTag,
} from "../../marketplaces/instant/rating/InstantOrderRatingData";
import { currentAccount } from "../accounts";
import { badRequest, type Call, json, Refusal, type Routes, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import type { Words } from "../words";
import { findInstantOrder, type InstantOrder, instantOrdersOf, stepOf } from "./orders";

/**
 * Sent out with the form and compared again in `submit`, so an answer carrying another code is
 * turned down.
 */
const QUESTION = "order_experience";
const day = 24 * 60 * 60 * 1000;
/**
 * Measured with `length`, so an emoji takes two or more of the 300. A comment of exactly 300
 * passes.
 */
const longestComment = 300;

/**
 * The keys go out as tag codes and are kept in `review.tags`. Renaming one leaves earlier reviews
 * with a code that the form no longer offers.
 */
const praise: Readonly<Record<string, Words>> = {
  fast: { en: "So fast", ar: "سريع جدًا" },
  friendly: { en: "Friendly rider", ar: "مندوب ودود" },
  fresh: { en: "Everything fresh", ar: "كل شيء طازج" },
  packed: { en: "Well packed", ar: "تغليف جيد" },
};
const complaints: Readonly<Record<string, Words>> = {
  late: { en: "It came late", ar: "وصل متأخرًا" },
  missing: { en: "Something was missing", ar: "كان هناك نقص" },
  damaged: { en: "Something was broken", ar: "شيء ما كان تالفًا" },
  rider: { en: "The rider", ar: "المندوب" },
};

/** Whoever has something else to say can write it. */
const tagsOf = (words: Readonly<Record<string, Words>>, { language }: Call): InstantOrderRatingTag[] => [
  ...Object.entries(words).map(([code, text]) => ({ code, text: text[language], withComment: false })),
  { code: "other", text: { en: "Something else", ar: "شيء آخر" }[language], withComment: true },
];

/**
 * The fourteen days run from `placedAt`, not from the moment of delivery. An order with an `end`
 * has the status cancelled or undelivered, so it can't pass here.
 */
const canBeRated = (order: InstantOrder): boolean =>
  stepOf(order).status === "delivered" && Date.now() - order.placedAt < 14 * day;

/**
 * Has three outcomes: a badge for an order with a review, nothing for one that can't be rated, and
 * an invitation for the rest. A rated order says `canBeRated: false` even while it may still be
 * changed; `canBeEdited` carries that.
 */
export function ratingInfoOf(order: InstantOrder, call: Call): InstantOrderRatingInfo {
  const say = speakTo(call);
  const { review } = order;
  if (review) {
    return {
      canBeRated: false,
      canBeEdited: canBeRated(order),
      rateOrderText: say("You rated it", "تقييمك"),
      rateOrderTextColor: "#656B7A",
      ratingBadge: { rating: String(review.rating), bgColor: "#2A2640", textColor: "#FFFFFF" },
      editRatingLabel: say("<b>Change</b>", "<b>تعديل</b>"),
      editRatingLabelColor: "#5039B8",
    };
  }
  // Covers orders still under way, those that didn't come and those past the fourteen days.
  if (!canBeRated(order)) return {};
  return {
    canBeRated: true,
    rateOrderIcon: pictures.emoji("2b50"),
    rateOrderText: say("<b>Rate your order</b>", "<b>قيّم طلبك</b>"),
    rateOrderTextColor: "#2A2640",
  };
}

/** The last order that came and that nobody has said anything about. */
function calloutOf(call: Call): InstantOrderRatingCallout {
  const say = speakTo(call);
  // The orders come newest first, so the first delivered one found is the latest.
  const last = instantOrdersOf(call).find((order) => stepOf(order).status === "delivered");
  // Looks at that one order alone. Once it is rated, hidden or too old the callout stays empty,
  // even if an older order has no review.
  if (!last || last.review || last.isLeftAlone || !canBeRated(last)) return {};
  const { lines } = last.basket;
  return {
    orderNr: last.nr,
    title: say("How was your last order?", "كيف كان طلبك الأخير؟"),
    subtitle: say("A star is enough.", "تكفي نجمة واحدة."),
    images: lines.slice(0, 4).flatMap(({ product }) => productKeys(product.sku).slice(0, 1)),
    extraItems: Math.max(0, lines.length - 4),
    deliveredOnText: say(`Order #${last.nr}`, `الطلب \u2066#${last.nr}\u2069`),
  };
}

function formOf({ review }: InstantOrder, call: Call): InstantOrderRatingForm {
  const say = speakTo(call);
  const good = {
    title: say("What did you like?", "ما الذي أعجبك؟"),
    tags: tagsOf(praise, call),
    commentPlaceholder: say("What else was good?", "ما الذي أعجبك أيضًا؟"),
  };
  // One object serves ratings 1, 2 and 3, while 4 and 5 share `good`. `submit` draws the same line
  // with `> 3`, so both have to move together.
  const bad = {
    title: say("What went wrong?", "ما الذي حدث؟"),
    subtitle: say("Choose all that fit.", "اختر كل ما ينطبق."),
    tags: tagsOf(complaints, call),
    commentPlaceholder: say("What can we do better?", "كيف يمكننا التحسّن؟"),
  };
  // `review` is spread last to fill in the earlier rating, tags and comment when somebody comes
  // back to change them. Without a review the spread adds nothing.
  return {
    questionCode: QUESTION,
    title: say("How was it?", "كيف كان الطلب؟"),
    subtitle: say("The shop and your rider will hear of it.", "سيصل رأيك إلى المتجر والمندوب."),
    tagGroups: { 1: bad, 2: bad, 3: bad, 4: good, 5: good },
    ...review,
  };
}

/**
 * Takes a first rating and a later change alike. Every check comes before the write, so a refused
 * answer leaves the earlier review as it was.
 */
function submit(call: Call): InstantOrderRatingSuccessConfig {
  const say = speakTo(call);
  const { orderNr, questionCode, rating, tags, comment } = readFields(call);
  const order = findInstantOrder(call, orderNr);
  // The rating may arrive as text: "4" becomes 4 and passes, while 0, 4.5 or a word fails, since
  // NaN isn't in the list either.
  const isValid =
    questionCode === QUESTION &&
    [1, 2, 3, 4, 5].includes(Number(rating)) &&
    Array.isArray(tags) &&
    tags.every((tag) => typeof tag === "string") &&
    typeof comment === "string" &&
    comment.length <= longestComment;
  if (!isValid) throw badRequest();
  // Checked again here because the form may have been opened before the fourteen days ran out.
  if (!canBeRated(order)) {
    throw new Refusal(409, {
      en: "This order can't be rated any more.",
      ar: "لم يعد بالإمكان تقييم هذا الطلب.",
    });
  }
  // Replaces the whole review; tags and comment aren't merged with the earlier ones.
  order.review = { rating: Number(rating), tags, comment };
  const isHappy = Number(rating) > 3;
  return {
    icon: pictures.emoji(isHappy ? "1f389" : "1f64f"),
    title: say("Thank you!", "شكرًا لك!"),
    subtitle: isHappy
      ? say("We'll pass it on to everybody.", "سننقل كلماتك إلى الجميع.")
      : say("We're sorry. We'll do better.", "نعتذر، وسنعمل على التحسّن."),
    ...(isHappy
      ? { closeAfterSeconds: 4 }
      : { ctaText: say("See your order", "عرض الطلب"), cta: `/orders/${order.nr}` }),
  };
}

const folder = "POST /_svc/instant/order";

export const routes: Routes = {
  [`${folder}/rating-callout`]: (call) => json(currentAccount(call) ? calloutOf(call) : {}),
  // Silences the callout only. The order can still be rated from its own page, as `canBeRated`
  // doesn't look at `isLeftAlone`.
  [`${folder}/hide-rating-callout`]: (call) => {
    findInstantOrder(call, readFields(call).orderNr).isLeftAlone = true;
    return json({});
  },
  [`${folder}/get-rating`]: (call) => json(formOf(findInstantOrder(call, readFields(call).orderNr), call)),
  [`${folder}/submit-rating`]: (call) => json(submit(call)),
};
