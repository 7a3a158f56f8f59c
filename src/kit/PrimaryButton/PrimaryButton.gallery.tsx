import type { Story } from "../gallery";
import { PrimaryButton } from "./PrimaryButton";

const press = () => undefined;

export default {
  title: "PrimaryButton",
  states: [
    { name: "Ready", render: () => <PrimaryButton title="Add to cart" onPress={press} /> },
    { name: "Disabled", render: () => <PrimaryButton title="Add to cart" onPress={press} disabled /> },
    { name: "Loading", render: () => <PrimaryButton title="Add to cart" onPress={press} isLoading /> },
    { name: "With a border", render: () => <PrimaryButton title="Add to cart" onPress={press} addBorder /> },
  ],
} satisfies Story;
