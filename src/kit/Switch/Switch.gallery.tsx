/*
 * Shows the switch ready and disabled. `Gift` keeps the value, since `Switch` holds none itself
 * and would stay where it is without a parent that answers.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { Switch } from "./Switch";

function Gift({ disabled }: { disabled?: boolean }) {
  const [isGift, setIsGift] = useState(true);
  return (
    <Switch accessibilityLabel="It is a gift" value={isGift} onValueChange={setIsGift} disabled={disabled} />
  );
}

export default {
  title: "Switch",
  states: [
    { name: "Ready", render: () => <Gift /> },
    { name: "Disabled", render: () => <Gift disabled /> },
  ],
} satisfies Story;
