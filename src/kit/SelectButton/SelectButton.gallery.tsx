/*
 * Gallery example of two select buttons that act as a choice of one: both compare themselves with
 * the same label, so selecting one deselects the other.
 */
import { useState } from "react";
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { SelectButton } from "./SelectButton";

function Labels() {
  // Pressing the selected button sets the same label again, so there is no state with neither
  // selected.
  const [label, setLabel] = useState("Home");
  const accent = ThemeManager.colors.accentColor();
  return (
    <View style={{ flexDirection: "row", gap: 10 }}>
      {["Home", "Work"].map((text) => (
        <SelectButton
          key={text}
          selectedText={text}
          isSelected={label === text}
          pressHandler={() => setLabel(text)}
          selectedViewStyle={{ backgroundColor: accent, borderColor: accent }}
          selectedTextStyle={{ color: "white" }}
        />
      ))}
    </View>
  );
}

export default {
  title: "SelectButton",
  states: [{ name: "One of two", render: () => <Labels /> }],
} satisfies Story;
