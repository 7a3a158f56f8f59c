/*
 * Decides which groceries can be subscribed to and at what discount, and puts that into words for
 * the customer. The percentages of `stagesOf` feed the texts of `discountOf`, which
 * `subscriptionOffer` includes only for a product that is subscribable; for others the discount is
 * an empty object. Sweets in stock can't be subscribed to but can still be scheduled for single
 * days.
 */
import type {
  DailySubscriptionDiscountData,
  DailySubscriptionOffer,
} from "../../../../marketplaces/daily/first/subscriptions/DailySubscriptionData";
import { chance } from "../../../catalog/chance";
import type { Product } from "../../../catalog/products";
import type { Call } from "../../../http";
import { speakTo } from "../../../pages/pieces";

/** What is eaten or used up every week; sweets are better bought one at a time. */
export const isSubscribable = ({ shelf, category, stock }: Product): boolean =>
  shelf === "groceries" && stock > 0 && category.parent?.code !== "treats";

/** In percent: at first, and from the third delivery on. */
export const stagesOf = ({ sku }: Product): readonly [first: number, later?: number] =>
  chance(`${sku}:subscribers`) < 0.3 ? [5] : [5, 10];

export function discountOf(product: Product, call: Pick<Call, "language">): DailySubscriptionDiscountData {
  const say = speakTo(call);
  const stages = stagesOf(product);
  // `later` is undefined where the discount never rises, and that picks the wording: `[5, 10]`
  // gives "5% at first, then 10%", while `[5]` gives "5% off every delivery".
  const [first, later] = stages;
  return {
    stages: stages.filter((stage) => stage !== undefined),
    title: later
      ? say(`${first}% at first, then ${later}%`, `خصم ${first}% في البداية ثم ${later}%`)
      : say(`${first}% off every delivery`, `خصم ${first}% على كل توصيلة`),
    message: later
      ? say(
          `You save <b>${first}%</b> on your first two deliveries, and <b>${later}%</b> from the third one on.`,
          `توفر <b>${first}%</b> على أول توصيلتين و<b>${later}%</b> ابتداءً من الثالثة.`,
        )
      : say("You save on every delivery, for as long as you subscribe.", "توفر على كل توصيلة ما دمت مشتركًا."),
  };
}

/** What the page of a product says about it. */
export const subscriptionOffer = (
  product: Product,
  call: Pick<Call, "language">,
): DailySubscriptionOffer => ({
  is_subscribable: isSubscribable(product),
  is_schedulable: product.shelf === "groceries" && product.stock > 0,
  sub_discount: isSubscribable(product) ? discountOf(product, call) : {},
});
