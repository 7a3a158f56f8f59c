/*
 * Shows the toggle with a title that fits and with one meant to run past the folded lines, so that
 * it can be seen with and without its arrow.
 */
import type { Story } from "../../../kit/gallery";
import { TextToggle } from "./TextToggle";

const short = "5G Smartphone";
const long =
  "5G Smartphone Ultra with a 6.9-inch display, 512 GB, dual SIM, a charger for the car and a case in the same colour";

export default {
  title: "TextToggle",
  states: [
    { name: "Short", render: () => <TextToggle product_title={short} /> },
    { name: "Long", render: () => <TextToggle product_title={long} /> },
  ],
} satisfies Story;
