/*
 * Reports the checkout page to analytics from the checkout's current state, bringing fees and
 * discounts to one sign convention first.
 */
import { amountOf } from "../../../src/utils/amountOf";
import { FoodAnalytics } from "../FoodUtils";
import type { FoodCheckout } from "./FoodCheckout";

export function trackPageCheckout({ state }: FoodCheckout): void {
  // The default covers a session that has not arrived, which leaves its fields undefined.
  const { data = {}, vipBannerUrl, restaurantData } = state;
  const { generated } = data;
  // Discounts may come with either sign: 5 or -5 is reported as -5, and a delivery fee of 10 with
  // 3 or -3 off as 7.
  FoodAnalytics.trackPageCheckout({
    checkoutStep: "checkout",
    outletCode: restaurantData.restaurant.outletCode,
    subTotal: data.orderSubtotal,
    discount: -Math.abs(amountOf(data.orderDiscountSubtotal)),
    deliveryFee: amountOf(data.orderDeliveryFee) - Math.abs(amountOf(data.orderDiscountDelivery)),
    smallOrderFee: data.orderSmallOrderFee,
    longDistanceFee: data.orderLongDistanceFee,
    total: data.orderPaymentAmount,
    vipMessage: generated?.vipNudgeMessage || generated?.vipInfoMessage,
    vipBannerUrl,
    deliveryType: data.deliveryType,
  });
}
