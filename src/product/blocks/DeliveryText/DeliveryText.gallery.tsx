/*
 * Shows the estimate in its places, on a product's page and in the cart, with deadline, city,
 * members' delivery and warnings switched on by props.
 */
import type { Story } from "../../../kit/gallery";
import { DeliveryText, type DeliveryTextProps } from "./DeliveryText";

/**
 * Zero days matters here: with a day or more left, no deadline would be shown.
 */
const timeDiff = { days: 0, hours: 5, minutes: 20, seconds: 0 };
const text = (name: string, props: Partial<DeliveryTextProps>) => ({
  name,
  // The props come after the sample estimate, so a state could replace it.
  render: () => <DeliveryText estimated_delivery="Get it <b>tomorrow</b>" {...props} />,
});

export default {
  title: "DeliveryText",
  states: [
    text("On a product's page", { inPdp: true, isExpress: true, timeDiff, cityName: "Dubai" }),
    text("By the shop's riders", { inPdp: true, isDartex: true, isExpress: true, timeDiff }),
    text("Above the members' delivery", { inPdp: true, showVipPreference: true }),
    text("In the cart, late", { inCart: true, estimatedDeliveryWarning: "It may take a day longer." }),
    text("While the riders are busy", {
      inCart: true,
      isDartex: true,
      estimatedDeliveryWarning: "Our riders are very busy.",
    }),
  ],
} satisfies Story;
