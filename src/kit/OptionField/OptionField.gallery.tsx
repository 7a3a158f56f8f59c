/*
 * Shows OptionField in the gallery with a chosen option and with none.
 */
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import { OptionField } from "./OptionField";

const list = [
  { code: 784, name: "United Arab Emirates" },
  { code: 682, name: "المملكة العربية السعودية" },
];

/**
 * The list holds the code as the number 784 and the form as the string "784"; they match because
 * OptionField compares ids as text. An empty string matches neither code, so the placeholder
 * appears.
 */
const field = (value: string) => (
  <OptionField
    input={{ name: "country", value, onChange: () => undefined }}
    meta={{}}
    list={list}
    itemIdKey="code"
    itemTextKey="name"
    title="Nationality"
    placeholder="Choose your nationality"
    navigator={galleryNavigator()}
  />
);

export default {
  title: "OptionField",
  states: [
    { name: "Chosen", render: () => field("784") },
    { name: "Nothing chosen", render: () => field("") },
  ],
} satisfies Story;
