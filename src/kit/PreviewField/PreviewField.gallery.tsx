/*
 * Shows the field in the gallery with a label and a value.
 */
import type { Story } from "../gallery";
import { PreviewField } from "./PreviewField";

export default {
  title: "PreviewField",
  states: [{ name: "Value", render: () => <PreviewField label="Full name" value="Mariam Al Suwaidi" /> }],
} satisfies Story;
