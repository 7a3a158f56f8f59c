/*
 * Shows the card form in the gallery with nothing typed and a submission that succeeds at once.
 */
import type { Story } from "../../kit/gallery";
import { PaymentCardForm } from "./PaymentCardForm";

export default {
  title: "PaymentCardForm",
  isWide: true,
  states: [
    {
      name: "Empty",
      render: () => <PaymentCardForm title="Use this card" onSubmit={() => Promise.resolve()} />,
    },
  ],
} satisfies Story;
