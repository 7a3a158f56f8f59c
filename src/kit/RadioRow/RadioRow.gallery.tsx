/*
 * Shows the row as one answer of several, as a box to tick and while loading. The rows keep no
 * choice of their own: Speeds and Wishes hold it in state and pass it back as isSelected.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Story } from "../gallery";
import { RadioRow } from "./RadioRow";

/**
 * The titles serve as keys and as the stored choice, so each must be unique.
 */
const speeds = ["Today", "Tomorrow", "In one parcel"];

/**
 * One title is stored for the whole group, so a press on "Tomorrow" also clears "Today".
 */
function Speeds({ isMarkLast }: { isMarkLast?: boolean }) {
  const [chosen, setChosen] = useState("Today");
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel="Delivery">
      {speeds.map((title) => (
        <RadioRow
          key={title}
          title={title}
          note={title === "Today" ? "Until 10 in the evening" : undefined}
          isSelected={title === chosen}
          isMarkLast={isMarkLast}
          onPress={() => setChosen(title)}
        />
      ))}
    </View>
  );
}

/**
 * A single box has its own boolean, and each press flips it.
 */
function Wishes() {
  const [isWanted, setWanted] = useState(true);
  return (
    <RadioRow
      isMulti
      title="Leave it at the door"
      isSelected={isWanted}
      onPress={() => setWanted(!isWanted)}
    />
  );
}

export default {
  title: "RadioRow",
  states: [
    { name: "One of three", render: () => <Speeds /> },
    { name: "With its mark at the end", render: () => <Speeds isMarkLast /> },
    { name: "One of many to tick", render: () => <Wishes /> },
    { name: "On its way to the server", render: () => <RadioRow title="Card" isSelected isLoading /> },
  ],
} satisfies Story;
