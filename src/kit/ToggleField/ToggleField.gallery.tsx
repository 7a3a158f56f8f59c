/*
 * Shows the toggle field with a description, on at first; the example keeps the value, so that
 * pressing changes it.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { ToggleField } from "./ToggleField";

function News() {
  const [value, onChange] = useState(true);
  return (
    <ToggleField input={{ value, onChange }} title="Offers" description="Tell me about sales and new shops" />
  );
}

export default {
  title: "ToggleField",
  states: [{ name: "With a description", render: () => <News /> }],
} satisfies Story;
