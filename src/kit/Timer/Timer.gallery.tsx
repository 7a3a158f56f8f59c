/*
 * Shows the countdown's looks, all running to the same end.
 */
import type { Story } from "../gallery";
import { Text } from "../Text";
import { TimerDefault } from "./TimerDefault";

/**
 * This is 1 day, 3 hours, 46 minutes and 40 seconds after loading, so every unit has a count; with
 * days converted, the hours start at 27.
 */
const expiry = new Date(Date.now() + 100_000_000).toISOString();

export default {
  title: "Timer",
  states: [
    { name: "Units beside", render: () => <TimerDefault expiry={expiry} title="Ends in" /> },
    { name: "Units below", render: () => <TimerDefault expiry={expiry} displayUnitsBottom /> },
    { name: "Digits", render: () => <TimerDefault expiry={expiry} digitsOnly convertDaysToHours /> },
    {
      name: "Two units",
      render: () => (
        <TimerDefault expiry={expiry} only2Units renderCustomSeparator={() => <Text> · </Text>} />
      ),
    },
  ],
} satisfies Story;
