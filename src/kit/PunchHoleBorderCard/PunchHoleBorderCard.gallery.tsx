/*
 * A gallery example of the voucher card, filled with a sample amount and a greeting.
 */
import type { Story } from "../gallery";
import { Text } from "../Text";
import { PunchHoleBorderCard } from "./PunchHoleBorderCard";

/**
 * Plain functions without hooks, as the card calls them directly and does not mount them as
 * components.
 */
const Upper = () => <Text style={{ padding: 24, fontSize: 20, fontWeight: "bold" }}>AED 100</Text>;
const Lower = () => <Text style={{ padding: 24 }}>For Mariam, with love</Text>;

export default {
  title: "PunchHoleBorderCard",
  states: [
    {
      name: "Gift card",
      render: () => (
        <PunchHoleBorderCard bgColor="#F6F7FA" CardUpperComponent={Upper} CardLowerComponent={Lower} />
      ),
    },
  ],
} satisfies Story;
