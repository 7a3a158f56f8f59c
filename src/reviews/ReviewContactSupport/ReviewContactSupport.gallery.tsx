/*
 * Shows the support box in the gallery in a single state, with the gallery's own navigator to take
 * presses.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { ReviewContactSupport } from "./ReviewContactSupport";

export default {
  title: "ReviewContactSupport",
  states: [{ name: "Default", render: () => <ReviewContactSupport navigator={galleryNavigator()} /> }],
} satisfies Story;
