/*
 * Shows the grey box, 200 by 100, drawn when no picture is named.
 */
import type { Story } from "../gallery";
import { StaticImage } from "./StaticImage";

export default {
  title: "StaticImage",
  states: [{ name: "Without a picture", render: () => <StaticImage width={200} ratio={50} /> }],
} satisfies Story;
