/*
 * Shows the discount ticket in the gallery twice: once pressable, and once as applied
 * automatically, without a press handler and so disabled.
 */
import type { Story } from "../../../../src/kit/gallery";
import { FoodDiscountCode } from "./FoodDiscountCode";

const content = {
  couponMessage1: "<b>10% back</b>",
  couponMessage2: "as credits",
  couponMessage3: "SUPPER10",
};

export default {
  title: "FoodDiscountCode",
  states: [
    { name: "With a code", render: () => <FoodDiscountCode content={content} onPress={() => undefined} /> },
    { name: "By itself", render: () => <FoodDiscountCode content={content} isAutoapplied /> },
  ],
} satisfies Story;
