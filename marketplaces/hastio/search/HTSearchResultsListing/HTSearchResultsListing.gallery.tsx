/*
 * Shows the listing in two states, once as titled recent searches and once as bare suggestions.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { HTSearchResultsListing } from "./HTSearchResultsListing";

const navigator = galleryNavigator();
/**
 * Without a type the listing takes these for recent searches and uses q as the key.
 */
const searches = ["Full-Fat Milk", "Brown Bread"].map((text) => ({ q: text, text }));
const suggested = searches.map((search) => ({ ...search, type: "suggestionModule" }));
/**
 * Does nothing, but its presence makes the clear button appear.
 */
const change = () => {};

export default {
  title: "HTSearchResultsListing",
  states: [
    {
      name: "Recent",
      render: () => (
        <HTSearchResultsListing
          title="Recent searches"
          data={searches}
          navigator={navigator}
          onRemoveAllSearchQueries={change}
        />
      ),
    },
    { name: "Suggested", render: () => <HTSearchResultsListing data={suggested} navigator={navigator} /> },
  ],
} satisfies Story;
