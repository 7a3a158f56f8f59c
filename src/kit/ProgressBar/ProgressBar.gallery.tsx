/*
 * Gallery examples of the bar: one with its value shown, one thicker and without text.
 */
import type { Story } from "../gallery";
import { ProgressBar } from "./ProgressBar";

export default {
  title: "ProgressBar",
  states: [
    { name: "With its value", render: () => <ProgressBar value={42} /> },
    { name: "Plain", render: () => <ProgressBar value={3} max={5} showText="" barHeight={8} /> },
  ],
} satisfies Story;
