/*
 * Four gallery states of ListItem show a chosen radio row, a checkbox row, a disabled row, and one
 * whose end text stands in place of the mark.
 */
import type { Story } from "../gallery";
import { ListItem } from "./ListItem";

const select = () => undefined;

export default {
  title: "ListItem",
  states: [
    { name: "Selected", render: () => <ListItem text="Dubai" isSelected handleSelectItem={select} /> },
    { name: "One of many", render: () => <ListItem text="Dubai" isMultiSelect handleSelectItem={select} /> },
    { name: "Disabled", render: () => <ListItem text="Dubai" isDisabled handleSelectItem={select} /> },
    {
      name: "With a text at its end",
      render: () => <ListItem text="Egypt" endAdornment="+20" handleSelectItem={select} />,
    },
  ],
} satisfies Story;
