/*
 * Shows the search row in two states: a bare text, and a text with mark-up and two categories. In
 * the second, "Audio" goes under the text and "Gaming" gets a row of its own.
 */
import type { Story } from "../../kit/gallery";
import { SearchListItem } from "./SearchListItem";

const press = () => undefined;
const categories = [
  { url: "audio", name: "Audio" },
  { url: "gaming", name: "Gaming" },
];

export default {
  title: "SearchListItem",
  isWide: true,
  states: [
    { name: "Plain", render: () => <SearchListItem text="headphones" onPress={press} onSetSearch={press} /> },
    {
      name: "In categories",
      render: () => (
        <SearchListItem
          text="<b>head</b>phones"
          categories={categories}
          onPress={press}
          onSetSearch={press}
        />
      ),
    },
  ],
} satisfies Story;
