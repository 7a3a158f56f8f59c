import { FoodAnalytics } from "../FoodUtils";
import type { FoodCheckout } from "./FoodCheckout";

export function trackPageCheckout({ state }: FoodCheckout): void {
  const { data = {}, vipBannerUrl, restaurantData } = state;
  const { orderDiscountSubtotal = 0, orderDeliveryFee = 0, orderDiscountDelivery = 0, generated } = data;
  FoodAnalytics.trackPageCheckout({
    checkoutStep: "checkout",
    outletCode: restaurantData.restaurant.outletCode,
    subTotal: data.orderSubtotal,
    discount: -Math.abs(orderDiscountSubtotal),
    deliveryFee: orderDeliveryFee - Math.abs(orderDiscountDelivery),
    smallOrderFee: data.orderSmallOrderFee,
    longDistanceFee: data.orderLongDistanceFee,
    total: data.orderPaymentAmount,
    vipMessage: generated?.vipNudgeMessage || generated?.vipInfoMessage,
    vipBannerUrl,
    deliveryType: data.deliveryType,
  });
}
