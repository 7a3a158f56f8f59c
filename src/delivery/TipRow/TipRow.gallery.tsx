/*
 * Shows the tip row in the gallery within a small wrapper that holds the chosen amount, since the
 * row only reports a choice.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { TipRow } from "./TipRow";

function Tips({ isBlocked }: { isBlocked?: boolean }) {
  // One of the amounts on offer, so a chip is chosen from the start.
  const [tip, setTip] = useState(5);
  return (
    <TipRow
      title="Tip your rider"
      tips={[0, 3, 5, 10, 15]}
      tip={tip}
      onChange={async (amount) => setTip(amount)}
      isBlocked={isBlocked}
      description="All of it goes to your rider."
    />
  );
}

export default {
  title: "TipRow",
  isWide: true,
  states: [
    { name: "One of five", render: () => <Tips /> },
    { name: "While one pays in cash", render: () => <Tips isBlocked /> },
  ],
} satisfies Story;
