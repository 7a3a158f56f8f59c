/*
 * Shows the slider from 0 to 5 in steps of 0.1. The story keeps the value, as the slider merely
 * reports changes.
 */
import { useState } from "react";
import type { Story } from "../gallery";
import { RangeSlider } from "./RangeSlider";

function Rating() {
  const [value, setValue] = useState(2.5);
  return (
    <RangeSlider
      accessibilityLabel="Lowest rating"
      value={value}
      min={0}
      max={5}
      step={0.1}
      onChangeValue={setValue}
    />
  );
}

export default {
  title: "RangeSlider",
  states: [{ name: "Rating", render: () => <Rating /> }],
} satisfies Story;
