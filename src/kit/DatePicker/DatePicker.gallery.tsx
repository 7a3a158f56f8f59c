/*
 * Shows the date field with nothing chosen, so the placeholder is visible. The picker then opens
 * at the minimum, 1 January 1920.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { DatePicker } from "./DatePicker";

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
  title: "DatePicker",
  states: [{ name: "Nothing chosen", render: () => <Birthday /> }],
} satisfies Story;
