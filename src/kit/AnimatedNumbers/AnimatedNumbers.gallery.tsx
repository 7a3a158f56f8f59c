/*
 * Shows the rolling number in the gallery, with a button that adds a step so that the roll can be
 * watched.
 */
import { useState } from "react";
import { Button } from "../Button";
import type { Story } from "../gallery";
import { AnimatedNumbers } from "./AnimatedNumbers";

function Example({ start, step }: { start: number; step: number }) {
  const [amount, setAmount] = useState(start);
  return (
    <>
      <AnimatedNumbers
        animateToNumber={amount}
        includeComma
        fontStyle={{ fontSize: 32, lineHeight: 40, fontWeight: "bold" }}
      />
      <Button
        title={`+${step}`}
        onPress={() => setAmount(amount + step)}
        style={{ alignSelf: "flex-start", height: 44 }}
      />
    </>
  );
}

/**
 * The first press turns 980 into 1,091, which adds a digit and a comma. The second example goes
 * from -42 to -17 and then 8, where the sign disappears.
 */
export default {
  title: "AnimatedNumbers",
  states: [
    { name: "Savings", render: () => <Example start={980} step={111} /> },
    { name: "Below zero", render: () => <Example start={-42} step={25} /> },
  ],
} satisfies Story;
