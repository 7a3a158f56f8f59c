/*
 * Shows three day tiles as one radio group in which pressing a tile moves the choice.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Story } from "../../kit/gallery";
import { DateTile } from "./DateTile";

/**
 * Drawn in this order.
 */
const days = { "2026-12-25": "Friday", "2026-12-26": "Saturday", "2026-12-27": "Sunday" };

function Days() {
  // The middle day is chosen at first. Only one date is kept, so two tiles can't be chosen at
  // once.
  const [chosen, setChosen] = useState("2026-12-26");
  return (
    <View accessibilityRole="radiogroup" style={{ flexDirection: "row", gap: 10 }}>
      {Object.entries(days).map(([date, name]) => (
        <DateTile
          key={date}
          date={date}
          name={name}
          isChosen={date === chosen}
          onPress={() => setChosen(date)}
        />
      ))}
    </View>
  );
}

export default {
  title: "DateTile",
  states: [{ name: "One of three", render: () => <Days /> }],
} satisfies Story;
