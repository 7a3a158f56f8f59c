/*
 * Gallery states for the tags, grouped by what they are used for. The state helper turns a name
 * and a few sets of props into one entry; DiscountTag takes other props and is written out.
 */
import { View } from "react-native";
import type { Story } from "../../../../src/kit/gallery";
import { DiscountTag, HTTag, type HTTagProps } from ".";

const state = (name: string, ...tags: HTTagProps[]) => ({
  name,
  // The index will do as key, since the tags of a state never change order.
  render: () => (
    <View style={{ gap: 8 }}>
      {tags.map((tag, index) => (
        <HTTag key={index} {...tag} />
      ))}
    </View>
  ),
});

/**
 * Builds the props from a status, so a list of statuses can be mapped to tags.
 */
const orderStatus = (status: string) => ({ type: "order-status", status });
const review = (reviewStatus: string) => ({ type: "review-order-status", reviewStatus });

export default {
  title: "HTTag",
  states: [
    state(
      "Words",
      { type: "basic", text: "AED 5" },
      { type: "border", text: "AED 10" },
      { type: "mini", text: "x2" },
    ),
    state("On pictures", { type: "rhombus", text: "20% off" }, { type: "free-delivery" }),
    state("Orders", ...["placed", "delivered", "canceled"].map(orderStatus)),
    state("Changes to an order", ...["choose", "replaced", "removed"].map(review)),
    { name: "Discount", render: () => <DiscountTag discount="40" /> },
  ],
} satisfies Story;
