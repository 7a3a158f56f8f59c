/*
 * Shows the bare input filled and empty. A default value leaves it uncontrolled, so it can be
 * edited without any state.
 */
import type { Story } from "../gallery";
import { TextInputDefault as TextInput } from "./TextInput";

export default {
  title: "TextInput",
  states: [
    {
      name: "Filled",
      render: () => <TextInput defaultValue="Layla" accessibilityLabel="First name" />,
    },
    {
      name: "Empty",
      render: () => (
        <TextInput placeholder="First name" placeholderTextColor="#656B7A" accessibilityLabel="First name" />
      ),
    },
  ],
} satisfies Story;
