/*
 * Shows the amount entry with its text held in local state, starting at "50", so that keys and
 * choices really change it.
 */
import { useState } from "react";
import type { Story } from "../../../src/kit/gallery";
import { MoneyAmountEntry } from "./MoneyAmountEntry";

function Example() {
  const [value, setValue] = useState("50");
  return <MoneyAmountEntry value={value} onChange={setValue} />;
}

export default {
  title: "MoneyAmountEntry",
  states: [{ name: "Typed or chosen", render: () => <Example /> }],
} satisfies Story;
