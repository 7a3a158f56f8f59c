/*
 * Fills in the screen's form as a customer would, against a fake server whose answer the test
 * holds back. `addCard` types a card, presses the button twice and returns while the request is
 * still open. Each test then decides what happens before the answer arrives: nothing, or the
 * closing of the screen.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { PaymentCardFormScreen } from "./PaymentCardFormScreen";

// What reaches the server is encrypted elsewhere.
vi.mock("../encryptPaymentCard", () => ({ encryptPaymentCard: (card: object) => card }));

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * The server answers with the full list and the id of the new card, and it is that "2" which
 * `onCreateCard` should get.
 */
const created = { data: [{ id: "1" }, { id: "2" }], idCreated: "2" };

async function addCard() {
  // Keeps the reply pending until `answer` is called, which leaves room for the second press and
  // for the unmounting.
  const answer = later();
  const server = fakeServer({ "paymentcards-v1/customer/tokens": answer.reply });
  const navigator = fakeNavigator();
  const onCreateCard = vi.fn();
  const view = render(
    <Provider store={configureStore()}>
      <PaymentCardFormScreen componentId="screen" {...{ navigator, onCreateCard }} />
    </Provider>,
  );
  const type = (label: string, value: string) =>
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  const button = screen.getByRole("button", { name: "Add a card" });
  // The first four digits are Arabic-Indic. The request is expected to hold "4242" in their place,
  // and no spaces.
  type("Card number", "٤٢٤٢424242424242");
  type("Valid until", "1239");
  // Looked at before the code is typed: with one field still empty the button has to be disabled.
  expect(button.getAttribute("aria-disabled")).toBe("true");
  type("Security code", "123");
  fireEvent.click(button);
  fireEvent.click(button);
  // Lets the pending promises run, so that the request is under way before the test goes on.
  await act(async () => undefined);
  return { server, navigator, onCreateCard, view, answer: () => act(async () => answer.answer(created)) };
}

test("two presses make one card, whose code goes along with it", async () => {
  const { server, navigator, onCreateCard, answer } = await addCard();
  await answer();
  // `asked` and `bodies` belong together by index. Requests to other addresses are left out, so
  // the comparison counts the card's creation alone.
  const sent = server.bodies.filter((_, index) => server.asked[index]?.endsWith("customer/tokens"));
  expect(sent).toEqual([
    { cardNumber: "4242424242424242", expiryDate: "12/39", cvv: "123", rememberCard: true },
  ]);
  expect(onCreateCard).toHaveBeenCalledExactlyOnceWith("2", "123");
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("who has closed the form meanwhile doesn't pay with its card", async () => {
  const { navigator, onCreateCard, view, answer } = await addCard();
  // The request has already gone out, so the card may well be created; what must not happen is
  // that the caller hears of it or that a modal is dismissed.
  view.unmount();
  await answer();
  expect([onCreateCard.mock.calls, navigator.dismissModal.mock.calls]).toEqual([[], []]);
});
