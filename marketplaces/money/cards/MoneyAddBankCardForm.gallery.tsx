/*
 * Shows the card form in the gallery before anything is filled in, with callbacks that do nothing.
 */
import type { Story } from "../../../src/kit/gallery";
import { MoneyAddBankCardForm } from "./MoneyAddBankCardForm";

const nothing = () => undefined;

export default {
  title: "MoneyAddBankCardForm",
  isWide: true,
  states: [
    { name: "Empty", render: () => <MoneyAddBankCardForm onCardCreated={nothing} onBack={nothing} /> },
  ],
} satisfies Story;
