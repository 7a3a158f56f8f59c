/*
 * Gallery states of the search field: one empty with its placeholder, and one that starts with a
 * text.
 */
import type { Story } from "../gallery";
import { SearchInput } from "./SearchInput";

const search = () => undefined;

export default {
  title: "SearchInput",
  states: [
    { name: "Empty", render: () => <SearchInput placeholder="Search for shoes" onChangeText={search} /> },
    { name: "Filled", render: () => <SearchInput value="Running shoes" onChangeText={search} /> },
  ],
} satisfies Story;
