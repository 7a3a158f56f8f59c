/*
 * Shows the picker in the gallery, once ready and once disabled, with the chosen year kept in
 * local state.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { Picker } from "./Picker";

const years = ["2026", "2025", "2024"];

/**
 * The picker shows only the value it is given, so without this state a choice would leave "2025"
 * standing.
 */
function Year({ disabled }: { disabled?: boolean }) {
  const [year, setYear] = useState("2025");
  return (
    <Picker
      accessibilityLabel="Year"
      data={years}
      selectedValue={year}
      onChange={setYear}
      navigator={galleryNavigator()}
      disabled={disabled}
    />
  );
}

export default {
  title: "Picker",
  states: [
    { name: "Ready", render: () => <Year /> },
    { name: "Disabled", render: () => <Year disabled /> },
  ],
} satisfies Story;
