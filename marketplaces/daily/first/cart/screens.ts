/*
 * Ties the groceries cart, its coupon screen and its fee description screen into the app's
 * navigation, both as types and as loaders. Each import sits inside a function, so a screen's
 * module is asked for when its loader runs and not when this table is read.
 */
import type { ParamsOf } from "../../../../src/navigation/ScreenParams";
import type { Screens } from "../../../../src/navigation/screens";
import { withNext } from "../../../../src/ordering/withNext";
import type { DailyCouponScreenProps } from "./DailyCouponScreen";
import type { DailyFeeDescriptionScreenProps } from "./DailyFeeDescriptionScreen";

declare module "../../../../src/navigation/ScreenParams" {
  interface ScreenParams {
    DailyCartScreen: object;
    DailyCouponScreen: ParamsOf<DailyCouponScreenProps>;
    DailyFeeDescriptionScreen: ParamsOf<DailyFeeDescriptionScreenProps>;
  }
}

/**
 * Goes to withNext as the screen that follows the cart. Being a function, it imports nothing until
 * it is called.
 */
const order = () => import("../../../../src/checkout/OrderConfirmationScreen");

export const screens: Screens = {
  DailyCartScreen: { load: withNext(() => import("./DailyCartScreen"), order) },
  DailyCouponScreen: { load: () => import("./DailyCouponScreen"), marketplace: "daily" },
  DailyFeeDescriptionScreen: { load: () => import("./DailyFeeDescriptionScreen"), marketplace: "daily" },
};
