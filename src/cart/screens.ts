/*
 * Gives each cart screen's name a loader that imports its module only when it is called, so
 * listing the screens here loads none of them. The same six names are added to `ScreenParams` with
 * the parameters that each screen takes. Two names differ from their modules: the coupon and
 * discount screens have `Overlay` in the name alone.
 */
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { CouponDetailsScreenProps } from "./CouponDetailsScreen";
import type { DiscountOffersScreenProps } from "./DiscountOffersScreen";
import type { FeeBreakdownOverlayScreenProps } from "./FeeBreakdownOverlayScreen";
import type { QuickCartScreenProps } from "./QuickCartScreen";
import type { ShippingFeeDetailsScreenProps } from "./ShippingFeeDetailsScreen";

/**
 * Merges with the interface of that module instead of replacing it. A name changed here has to
 * change in `screens` below as well.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    CartScreen: object;
    CouponDetailsOverlayScreen: ParamsOf<CouponDetailsScreenProps>;
    DiscountOffersOverlayScreen: ParamsOf<DiscountOffersScreenProps>;
    FeeBreakdownOverlayScreen: ParamsOf<FeeBreakdownOverlayScreenProps>;
    QuickCartScreen: ParamsOf<QuickCartScreenProps>;
    ShippingFeeDetailsScreen: ParamsOf<ShippingFeeDetailsScreenProps>;
  }
}

export const screens: Screens = {
  CartScreen: { load: () => import("./CartScreen") },
  CouponDetailsOverlayScreen: { load: () => import("./CouponDetailsScreen") },
  DiscountOffersOverlayScreen: { load: () => import("./DiscountOffersScreen") },
  FeeBreakdownOverlayScreen: { load: () => import("./FeeBreakdownOverlayScreen") },
  QuickCartScreen: { load: () => import("./QuickCartScreen") },
  ShippingFeeDetailsScreen: { load: () => import("./ShippingFeeDetailsScreen") },
};
