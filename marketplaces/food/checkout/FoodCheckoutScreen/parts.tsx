import type { ComponentType } from "react";
import type { CheckoutPartProps } from "../useCheckoutState";
import { Coupon } from "./Coupon";
import { DeliveryAddress } from "./DeliveryAddress";
import { Disclaimer } from "./Disclaimer";
import { FlashDeal } from "./FlashDeal";
import { OrderLines } from "./OrderLines";
import { OrderSums } from "./OrderSums";
import { PaymentPart } from "./PaymentPart";
import { RecommendedItems } from "./RecommendedItems";
import { RiderTip } from "./RiderTip";
import { VIPBanner } from "./VIPBanner";
import { VIPProgress } from "./VIPProgress";
import { Wishes } from "./Wishes";

/** The page from top to bottom. A part with nothing to show draws nothing. */
export const parts: readonly ComponentType<CheckoutPartProps>[] = [
  VIPBanner,
  DeliveryAddress,
  Disclaimer,
  FlashDeal,
  OrderLines,
  RecommendedItems,
  Coupon,
  RiderTip,
  PaymentPart,
  VIPProgress,
  OrderSums,
  Wishes,
];
