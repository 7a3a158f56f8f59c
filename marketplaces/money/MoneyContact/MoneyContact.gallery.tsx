/*
 * Shows a contact that waits for its callback, one that is done at once and has a note, and one
 * with empty texts.
 */
import type { Story } from "../../../src/kit/gallery";
import { MoneyContact } from "./MoneyContact";

const fatima = { initials: "FZ", title: "Fatima Al Zaabi", subTitle: "+971555550178" };

export default {
  title: "MoneyContact",
  states: [
    {
      name: "Looked up when pressed",
      // The loader stands in the circle for 1.5 seconds, until the timer calls back.
      render: () => <MoneyContact {...fatima} withLoading onPress={(onDone) => setTimeout(onDone, 1500)} />,
    },
    {
      name: "Without an account",
      render: () => (
        <MoneyContact {...fatima} avatar note="They get an invitation" onPress={(onDone) => onDone()} />
      ),
    },
    { name: "Without a name", render: () => <MoneyContact initials="" title="" subTitle="" disabled /> },
  ],
} satisfies Story;
