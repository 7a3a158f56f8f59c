/*
 * Lists sample states of the coupon components for the gallery, from the tray card in its various
 * conditions to the older card, the product tags and the raffle. The samples are fixed data with
 * callbacks that do nothing, so no store or cart has to be set up here.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import type { TrayCoupon } from "../CartData";
import { CouponCardV2 } from "../CouponCardV2";
import { DiscountTag } from "../DiscountTag";
import { RaffleCoupon } from "../RaffleCoupon";
import { Zuvira } from "../Zuvira";
import { CouponCardV3 } from "./CouponCardV3";

const nothing = () => undefined;
const navigator = galleryNavigator();
/**
 * Takes the sample and returns the render function that a state needs. The sample is spread last,
 * so it overrides the defaults: passing only isApplied keeps the title and the code HELLO10.
 */
const card = (coupon: TrayCoupon) => () => (
  <CouponCardV3
    coupon={{ title: "10% off your cart", code: "HELLO10", promoType: "discount", ...coupon }}
    couponPosition={1}
    onCouponApply={nothing}
    showDiscountedProducts={nothing}
    parentNavigator={navigator}
    closeOverlayRef={nothing}
  />
);
/**
 * Shared by two states that differ in the used trial, which changes the label of the button from
 * trying to subscribing.
 */
const members: TrayCoupon = { state: "locked", validCustomerType: "zarn_one", hasZarnOneHurdle: true };

export default {
  title: "Coupons",
  states: [
    { name: "To apply", render: card({ linkUrl: "/bestsellers" }) },
    { name: "Applied", render: card({ isApplied: true }) },
    {
      name: "Locked",
      render: card({
        state: "locked",
        hurdles: [{ title: "Fill your cart with AED 1000", completionPct: 40 }],
      }),
    },
    { name: "For members", render: card(members) },
    { name: "For members, trial used", render: card({ ...members, isZarnOneTrialUsed: true }) },
    {
      name: "Older look",
      render: () => (
        <CouponCardV2
          coupon={{ code: "HELLO10", savingsMessage: "You save AED 20", header: "10% off your cart" }}
          onCouponApply={nothing}
          showDiscountedProducts={nothing}
        />
      ),
    },
    {
      name: "Of a product",
      render: () => (
        <DiscountTag
          tag={{ discountTagTitle: "10% off", discountTagCode: "HELLO10", discountCanonicalUrl: "/deals" }}
          height={20}
        />
      ),
    },
    {
      name: "Of a product, to switch on",
      // Shown switched off; since the callback does nothing, a press won't switch it on.
      render: () => <Zuvira pdpMessage="Save <b>5%</b>" pdpZuviraState={false} onToggleZuvira={nothing} />,
    },
    {
      name: "Raffle",
      render: () => (
        <RaffleCoupon
          isCouponTrayCard
          raffleItem={{
            code: "LUCKY",
            headerMessage: "Win a <b>weekend</b>",
            progressBar: { percentage: 60 },
          }}
          cartTotal={120}
          onCouponApply={nothing}
        />
      ),
    },
  ],
} satisfies Story;
