/*
 * Shows the ticker in four states, with Example as the owner that keeps the quantity. A press
 * writes the next quantity to its state at once, or after a delay if a wait is given.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { QuantitySelectorTicker, type QuantitySelectorTickerProps } from "./QuantitySelectorTicker";

function Example(props: Partial<QuantitySelectorTickerProps> & { wait?: number }) {
  const [quantity, setQuantity] = useState(1);
  // Being async, it returns a promise, and that is what makes the ticker show its loader.
  const change = async (next: number) => {
    await new Promise((resolve) => setTimeout(resolve, props.wait, undefined));
    setQuantity(next);
  };
  // The quantity and its handler follow the spread, so a story's props cannot replace them.
  return (
    <QuantitySelectorTicker
      quantityMax={3}
      style={{ alignSelf: "flex-start" }}
      {...props}
      quantity={quantity}
      onSelectQuantity={props.wait ? change : setQuantity}
    />
  );
}

export default {
  title: "QuantitySelectorTicker",
  states: [
    { name: "One to three", render: () => <Example /> },
    { name: "Large, from none", render: () => <Example size={40} quantityMin={0} /> },
    { name: "Asks the server", render: () => <Example wait={800} /> },
    { name: "Disabled", render: () => <Example disabled /> },
  ],
} satisfies Story;
