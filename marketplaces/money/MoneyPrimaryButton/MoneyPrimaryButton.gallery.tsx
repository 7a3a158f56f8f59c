/*
 * Shows the button in its plain, loading and disabled states and in the two ready-made looks.
 */
import type { Story } from "../../../src/kit/gallery";
import { dangerLook, outlinedLook } from "./looks";
import { MoneyPrimaryButton } from "./MoneyPrimaryButton";

/**
 * Stands in for the required `onPress` and does nothing.
 */
const press = () => undefined;

export default {
  title: "MoneyPrimaryButton",
  states: [
    { name: "Call to action", render: () => <MoneyPrimaryButton title="SEND" onPress={press} /> },
    { name: "Loading", render: () => <MoneyPrimaryButton title="SEND" onPress={press} isLoading /> },
    { name: "Disabled", render: () => <MoneyPrimaryButton title="SEND" onPress={press} disabled /> },
    {
      name: "Outlined",
      // The look sets `gradientStyle`, `style` and `textStyle` together, since frame, fill and
      // text colour depend on each other.
      render: () => <MoneyPrimaryButton {...outlinedLook} title="BACK TO HOME" onPress={press} />,
    },
    { name: "Danger", render: () => <MoneyPrimaryButton {...dangerLook} title="REJECT" onPress={press} /> },
  ],
} satisfies Story;
