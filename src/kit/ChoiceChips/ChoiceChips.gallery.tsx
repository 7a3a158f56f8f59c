/*
 * Shows the chips with four time spans, of which the second is chosen at first; choosing another
 * moves the mark.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { ChoiceChips } from "./ChoiceChips";

const times = ["9 to 11", "11 to 1", "1 to 3", "3 to 5"];

function Times() {
  // Strings are equal by value, so this literal matches its entry in times.
  const [chosen, setChosen] = useState<string | undefined>("11 to 1");
  return (
    <ChoiceChips
      accessibilityLabel="When should it come?"
      choices={times}
      keyOf={String}
      renderChoice={(time) => <Text>{time}</Text>}
      chosen={chosen}
      onChoose={async (time) => setChosen(time)}
    />
  );
}

export default {
  title: "ChoiceChips",
  isWide: true,
  states: [{ name: "One of four", render: () => <Times /> }],
} satisfies Story;
