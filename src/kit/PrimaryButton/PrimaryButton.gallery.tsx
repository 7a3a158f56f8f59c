/*
 * Shows one button in the looks that its flags can give it, for the gallery to render by name.
 */
import type { Story } from "../gallery";
import { PrimaryButton } from "./PrimaryButton";

/**
 * The button draws nothing unless onPress is a function, so even a state that is merely looked at
 * needs this one.
 */
const press = () => undefined;

export default {
  title: "PrimaryButton",
  states: [
    { name: "Ready", render: () => <PrimaryButton title="Add to cart" onPress={press} /> },
    { name: "Disabled", render: () => <PrimaryButton title="Add to cart" onPress={press} disabled /> },
    { name: "Loading", render: () => <PrimaryButton title="Add to cart" onPress={press} isLoading /> },
    { name: "Outlined", render: () => <PrimaryButton title="View the order" onPress={press} isOutlined /> },
    {
      name: "Outlined and disabled",
      render: () => <PrimaryButton title="View the order" onPress={press} isOutlined disabled />,
    },
    { name: "With a border", render: () => <PrimaryButton title="Add to cart" onPress={press} addBorder /> },
  ],
} satisfies Story;
