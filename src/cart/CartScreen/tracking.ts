/*
 * Turns the state of the cart into the events that the analytics services expect. One function
 * reports a cart that the server has returned, another the cart as it stands when the screen
 * appears; the rest cover the membership banner and the start of the checkout. Each service has
 * its own parameter names, so the same value can go out under several.
 */
import type { CustomerLoyalty } from "../../account/CustomerLoyalty";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsBraze } from "../../analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Recommendation } from "../../analytics/Recommendation";
import { membershipParams } from "../../membership/membershipParams";
import type { AppState } from "../../store/AppState";
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import type { CartData, CartItemData } from "../CartData";

const worthOf = ({ quantity, unitPrice }: CartItemData) => amountOf(quantity) * amountOf(unitPrice);

/** The three lines worth most, by rank; of equal ones the later counts for more. */
export function mostValuable(items: CartData["items"]): Record<string, string | undefined> {
  // The sort is stable, so reversing first puts the later of two equal lines ahead. Lines worth
  // 10, 20 and 20 come out as third, second, first.
  const ranked = present(items)
    .reverse()
    .sort((one, other) => worthOf(other) - worthOf(one));
  return Object.fromEntries(
    ranked.slice(0, 3).map(({ skuConfig }, index) => [`sku_config_${index + 1}`, skuConfig]),
  );
}

/** The cart has come from the server. */
export function trackCart(cart: CartData, currencyCode: string): void {
  Analytics.trackPage("cart", {}, { ...cart, currencyCode });
  AnalyticsBraze.trackPage("cart", mostValuable(cart.items));
}

/** The customer looks at the cart, as it is so far. */
export function trackCartPage({ items, cartFreebies, analytics, progressBar }: AppState["cart"]): void {
  // The amount still required is the threshold less the total so far, 100 − 60 = 40. Without a
  // progress bar both of its fields are left out.
  AnalyticsZAT.trackPage("cart", {
    hits: present(items)
      .map(({ offerCode }) => offerCode)
      .join(","),
    freebie_addon: present(cartFreebies?.offers).length > 0,
    analytics,
    ...(progressBar && {
      prog_bar: 1,
      amt_req: amountOf(progressBar.threshold) - amountOf(progressBar.fbzItemsTotal),
    }),
  });
}

export function trackVipBanner(
  event: "promotion_impression" | "promotion_click",
  loyalty: CustomerLoyalty | undefined,
) {
  AnalyticsZAT.track(event, {
    curl: "/cart",
    page_name: "page_cart",
    promotions: [{ name: "cart_banner_zarnone" }],
    ...membershipParams(loyalty),
  });
}

export function trackCheckout({ cart, settings }: AppState): void {
  const step = "checkout";
  const items = present(cart.items);
  // Shared by three of the four reports, so version and value can't differ between them. The
  // recommendation event gets the items and the currency instead.
  const checkout = {
    checkout_version: cart.gotoCheckoutV2 ? "v2" : "v1",
    cart_value: cart.invoice?.total,
  };
  Analytics.trackPage("checkout", { checkoutStep: step, items, ...checkout });
  AnalyticsBraze.trackPage("checkout", { checkout_step: step, ...checkout });
  const { currencyCode } = settings.country;
  Recommendation.track(Recommendation.EVENTS.PAGE_CHECKOUT, { checkoutStep: step, items, currencyCode });
  AnalyticsZAT.trackPage("checkout", { cks: step, ...checkout });
}
