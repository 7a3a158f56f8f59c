/*
 * Shows SelectionItem in four stock and subscription states. A row sets the same choice props on
 * four chips, two with names and two with pictures, so that selected and unselected forms of both
 * stand side by side.
 */
import { View } from "react-native";
import type { Story } from "../../kit/gallery";
import { SelectionItem } from "./SelectionItem";

/**
 * choice is spread first, so what a chip sets itself wins.
 */
const row = (name: string, choice: object) => ({
  name,
  render: () => (
    <View accessibilityRole="radiogroup" accessibilityLabel={name} style={{ flexDirection: "row" }}>
      <SelectionItem {...choice} name="128 GB" isFirstItem isSelected />
      <SelectionItem {...choice} name="256 GB" />
      <SelectionItem {...choice} name="Green" imageKey="Z00001V_1" isSelected />
      <SelectionItem {...choice} name="Orange" imageKey="Z00002V_1" isLastItem />
    </View>
  ),
});

export default {
  title: "SelectionItem",
  isWide: true,
  states: [
    row("In stock", {}),
    row("Sold out", { isDisabled: true }),
    row("Sold out, the shop can tell when it is back", { isDisabled: true, isBackInStockEnabled: true }),
    row("The customer will be told", { isDisabled: true, isBackInStockEnabled: true, isSubscribed: true }),
  ],
} satisfies Story;
