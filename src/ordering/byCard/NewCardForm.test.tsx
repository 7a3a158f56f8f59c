/*
 * Runs a new card from the typed fields through the form to the caller. The server is faked, and
 * `onSubmit` must receive the new id, the typed code and the server's own entry for that card.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { press, show } from "../../../shell/testing/showScreen";
import { NewCardForm } from "./NewCardForm";

// What reaches the server is encrypted elsewhere.
vi.mock("../../payment/encryptPaymentCard", () => ({ encryptPaymentCard: (card: object) => card }));

test("a new card is handed on with what the server says of it", async () => {
  const card = { id: "2", ccMasked: "**** 4242" };
  const onSubmit = vi.fn();
  // The null and card "1" are there to be passed over: `idCreated` picks card "2".
  const answers = { "customer/tokens": { data: [null, { id: "1" }, card], idCreated: "2" } };
  await show(<NewCardForm title="" text="" buttonTitle="Add and pay" onSubmit={onSubmit} />, { answers });
  const values = { "Card number": "4242424242424242", "Valid until": "1239", "Security code": "123" };
  for (const [label, value] of Object.entries(values)) {
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  }
  await press("Add and pay");
  await vi.waitFor(() => expect(onSubmit.mock.calls).toEqual([[{ createdCardId: "2", cvv: "123", card }]]));
});
