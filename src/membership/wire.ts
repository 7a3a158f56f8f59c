import type { CartItemData } from "../cart/CartData";
import { membershipPaths } from "../links/membershipRoutes";
import { present } from "../utils/present";
import { ctas } from "./ctas";

/**
 * Where the server leaves names and shapes to the app, they are chosen here and nowhere else. Whoever adapts the app to
 * another server changes this table; docs/server/membership.md lists it.
 */
export const wire = {
  /** The page that explains the membership to who is about to order. */
  learnMorePage: "landing",
  /** The page that says goodbye, and how to come back. */
  cancelledPage: "manageMembership",
  /** The button by which the landing joins at once; without one it leads to the plans. */
  joinOnLanding: ctas.create,
  /** The buttons of the page "cartOverlay". */
  cartOverlay: { plans: ctas.allPlans, checkout: ctas.keep },
  /** The products for which the cart offers the membership are lines of the cart. */
  itemsIn: (items: readonly unknown[] | null | undefined) => present(items) as CartItemData[],
  /** What a day of the membership saves, as it is written. */
  discountIn: (discount: unknown) => String(discount ?? ""),
  /** What links lead to. */
  paths: membershipPaths,
} as const;
