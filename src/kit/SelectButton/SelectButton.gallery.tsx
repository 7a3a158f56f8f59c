import { useState } from "react";
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { SwitchComponent } from "../SwitchComponent";
import { ToggleField } from "../ToggleField";
import { SelectButton } from "./SelectButton";

function Labels() {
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

function Default() {
  const [isDefault, setIsDefault] = useState(false);
  return (
    <SwitchComponent state={isDefault} onStateChange={() => setTimeout(() => setIsDefault(true), 1000)} />
  );
}

function News() {
  const [value, onChange] = useState(true);
  return (
    <ToggleField input={{ value, onChange }} title="Offers" description="Tell me about sales and new shops" />
  );
}

export default {
  title: "Selectors",
  states: [
    { name: "SelectButton", render: () => <Labels /> },
    { name: "SwitchComponent", render: () => <Default /> },
    { name: "ToggleField", render: () => <News /> },
  ],
} satisfies Story;
