/*
 * Gallery states of the action button: ready, disabled and busy. No action is passed, so pressing
 * one does nothing.
 */
import type { Story } from "../../../../src/kit/gallery";
import { HTScreenActionBtn } from "./HTScreenActionBtn";

export default {
  title: "HTScreenActionBtn",
  states: [
    { name: "Ready", render: () => <HTScreenActionBtn title="Add an address" /> },
    { name: "Disabled", render: () => <HTScreenActionBtn title="Save" isDisabled /> },
    { name: "Busy", render: () => <HTScreenActionBtn title="Save" isLoading /> },
  ],
} satisfies Story;
