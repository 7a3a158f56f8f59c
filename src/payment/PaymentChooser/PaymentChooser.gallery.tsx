/*
 * Shows the payment chooser in the gallery with made-up cards, methods and credits, and needs
 * neither store nor server. `Choice` keeps the chosen method and the use of credits in local
 * state, and `Cards` does the same for the card and its code, so the stories react to presses.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { PaymentMethods } from "../PaymentMethods";
import { SavedCards } from "../SavedCards";
import { PaymentChooser, type PaymentChooserProps } from "./PaymentChooser";

const cards = [
  { id: "1", ccType: "VISA", ccMasked: "************4242" },
  { id: "2", ccType: "MASTERCARD", ccMasked: "************3155" },
];

/**
 * Mounted only while the card method is chosen, so going to Apple Pay and back starts again with
 * card 1 and no code.
 */
function Cards() {
  const [chosenId, setChosenId] = useState("1");
  const [cvv, setCvv] = useState("");
  // A code belongs to one card, so it is emptied with each choice.
  const choose = ({ id }: { id: string }) => {
    setChosenId(id);
    setCvv("");
  };
  const add = () => undefined;
  return (
    <SavedCards
      cards={cards}
      chosenId={chosenId}
      onChoose={choose}
      cvv={cvv}
      onChangeCvv={setCvv}
      onAdd={add}
    />
  );
}

/**
 * `rest` is spread last, so a story can override any prop set here.
 */
function Choice({ first, ...rest }: { first: string } & Partial<PaymentChooserProps>) {
  const [chosen, setChosen] = useState(first);
  const [isUsed, setUsed] = useState(true);
  return (
    <PaymentChooser
      methods={[
        { code: PaymentMethods.CC, title: "Credit or debit card", renderDetails: () => <Cards /> },
        { code: PaymentMethods.APPLE_PAY, title: "Apple Pay" },
        {
          code: PaymentMethods.COD,
          title: "Cash on delivery",
          note: "For orders of up to 500",
          isDisabled: true,
        },
      ]}
      chosen={chosen}
      onChoose={setChosen}
      credits={{ title: "Use your credits", note: "You have AED 20.00", isUsed, onChange: setUsed }}
      {...rest}
    />
  );
}

export default {
  title: "PaymentChooser",
  states: [
    { name: "By a card whose code is missing", render: () => <Choice first={PaymentMethods.CC} /> },
    {
      name: "While the server hears of the choice",
      // `isLoading` marks the chosen row alone, while `isBusy` disables all rows and the credits.
      render: () => <Choice first={PaymentMethods.APPLE_PAY} isLoading isBusy />,
    },
  ],
} satisfies Story;
