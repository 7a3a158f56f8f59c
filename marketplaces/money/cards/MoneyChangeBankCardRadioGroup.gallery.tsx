/*
 * Shows the card choice in the gallery with two cards, the first of them the default. One is a
 * Visa and the other an Amex, brands whose security codes differ in length, so the code field can
 * be tried with both.
 */
import type { Story } from "../../../src/kit/gallery";
import { MoneyChangeBankCardRadioGroup } from "./MoneyChangeBankCardRadioGroup";

const nothing = () => undefined;

export default {
  title: "MoneyChangeBankCardRadioGroup",
  isWide: true,
  states: [
    {
      name: "Two cards",
      render: () => (
        <MoneyChangeBankCardRadioGroup
          paymentCards={[
            { id: "1", ccType: "VISA", ccMasked: "**** 4242", isDefault: true },
            { id: "2", ccType: "AMEX", ccMasked: "**** 1005" },
          ]}
          onCardSelected={nothing}
          onAddNewCard={nothing}
          onBack={nothing}
        />
      ),
    },
  ],
} satisfies Story;
