/*
 * Shows the search bar in three states for the gallery: beside the logo, with text and a cancel
 * button, and over the full width.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { SearchBar } from "./SearchBar";

export default {
  title: "SearchBar",
  states: [
    { name: "The way into search", render: () => <SearchBar navigator={galleryNavigator()} /> },
    {
      name: "Typed into",
      // A value that isn't empty also hides the camera button.
      render: () => <SearchBar navigator={galleryNavigator()} type="cancel" value="Running shoes" />,
    },
    { name: "Full width", render: () => <SearchBar navigator={galleryNavigator()} type="full" /> },
  ],
} satisfies Story;
