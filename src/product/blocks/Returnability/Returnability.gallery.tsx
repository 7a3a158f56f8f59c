/*
 * Lists two gallery states of the notice, without and with its button for more, each drawn with a
 * navigator made for the gallery.
 */
import type { Story } from "../../../kit/gallery";
import { galleryNavigator } from "../../../kit/galleryNavigator";
import { Returnability } from "./Returnability";

export default {
  title: "Returnability",
  states: [
    { name: "Short", render: () => <Returnability navigator={galleryNavigator()} /> },
    { name: "With its meaning", render: () => <Returnability showMoreInfo navigator={galleryNavigator()} /> },
  ],
} satisfies Story;
