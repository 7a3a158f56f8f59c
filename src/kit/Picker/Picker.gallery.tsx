import { useState } from "react";
import { DatePicker } from "../DatePicker";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { Picker } from "./Picker";

const years = ["2026", "2025", "2024"];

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

function Birthday() {
  const [date, setDate] = useState("");
  return (
    <DatePicker
      accessibilityLabel="Birthday"
      selectedDate={date}
      onChange={setDate}
      minimumDate="1920-01-01"
      maximumDate="2010-12-31"
      placeholderText="Choose your birthday"
    />
  );
}

export default {
  title: "Pickers",
  states: [
    { name: "Text", render: () => <Year /> },
    { name: "Disabled", render: () => <Year disabled /> },
    { name: "Date", render: () => <Birthday /> },
  ],
} satisfies Story;
