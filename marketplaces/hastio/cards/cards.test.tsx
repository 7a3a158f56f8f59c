/*
 * Checks how card input is formatted while it is typed, and how useHTCards lists and adds cards. A
 * small component shows the hook's state as text, a fake server plays the payment and subscription
 * services, and encryption is replaced by something readable. The tests sign a customer in through
 * the store, press the button and then look at what was sent and what is listed.
 */
import { cleanup, fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { Refused, silence } from "../../../shell/testing/fakeServer";
import { settle, show } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { HTPaymentCardUtils } from "./HTPaymentCardUtils";
import { useHTCards } from "./useHTCards";

vi.mock("../../../src/payment/rsa", () => ({ encryptRsa: (text: string, key: string) => `${key}(${text})` }));
afterEach(cleanup);

// No month starts with 2, so "2" is complete as "02", while "1" may still become 10, 11 or 12. In
// "13" the 3 already belongs to the year. "07/20" stays as it is, but a full "2026" is cut to
// "26".
test.each([
  ["2", "02"],
  ["1", "1"],
  ["12", "12"],
  ["13", "01/3"],
  ["123", "12/3"],
  ["12345", "12/34"],
  ["00", "0"],
  ["0125", "01/25"],
  ["12/", "12"],
  ["1/", "01"],
  ["7/26", "07/26"],
  ["07 / 2026", "07/26"],
  ["07/20", "07/20"],
  ["07/202", "07/202"],
])("an expiry typed as %s reads %s", (typed, shown) => {
  expect(HTPaymentCardUtils.formateExpiryDate(typed)).toBe(shown);
});

// Fifteen digits end in a shorter group, and no blank follows the last group.
test.each([
  ["4242424242424242", "4242 4242 4242 4242"],
  ["3782 8224-6310005", "3782 8224 6310 005"],
  ["42", "42"],
])("a card number typed as %s reads %s", (typed, shown) => {
  expect(HTPaymentCardUtils.formateCardnumber(typed)).toBe(shown);
});

const navigator = fakeNavigator();

/**
 * It stays busy until addNewCard has given something other than undefined, which is how a test
 * sees success.
 */
function Cards() {
  const { cards, addNewCard } = useHTCards(navigator);
  const [added, setAdded] = useState<unknown>();
  const add = async () =>
    setAdded(await addNewCard({ cardNumber: "4242 4242 4242 4242", expiryDate: "7/26", cvv: "123" }));
  const list = cards.map(({ id_token, has_subscription }) => `${id_token} ${has_subscription}`).join();
  return (
    <>
      <output aria-busy={added === undefined}>{list}</output>
      <button type="button" aria-label="add" onClick={() => void add()} />
    </>
  );
}

/**
 * The card's id is the number 123 but the subscription names it "123", and the null entry has to
 * be dropped.
 */
const answers = {
  cardtokens: [{ id_token: 123 }, { id_token: "9" }, null],
  "subscription/list": { data: [{ paymentToken: "123" }] },
  "cardtokens/init": { encryptionKey: "key" },
};
const listed = () => screen.getByRole("status").textContent;

test("a new card leaves with its number alone encrypted, and becomes the default one", async () => {
  const { server, store } = await show(<Cards />, { marketplace: "rerududire", answers });
  // Nothing may be asked for while nobody is signed in.
  expect(server.asked).toEqual([]);
  store.dispatch(CustomerActions.signInSuccess({ id: 1 }));
  await settle();
  expect(listed()).toBe("123 true,9 false");
  fireEvent.click(screen.getByLabelText("add"));
  await settle();
  // The path's ending leaves out "cardtokens/init", which is asked for first. Its position also
  // finds the body.
  const sent = server.asked.findIndex((path) => path.startsWith("post") && path.endsWith("cardtokens"));
  // Comparing the text also fixes the order of the fields, and fails if `pennyDrop` is sent along.
  expect(JSON.stringify(server.bodies[sent])).toBe(
    JSON.stringify({
      cvv: "123",
      numberEncrypted: "key(4242424242424242)",
      expiryMonth: "07",
      expiryYear: "26",
      rememberCard: true,
      setDefault: true,
    }),
  );
  store.dispatch(CustomerActions.signOutSuccess());
  await settle();
  expect(listed()).toBe("");
});

test("a refused card is told, and the others stay", async () => {
  const { server } = await show(<Cards />, {
    marketplace: "rerududire",
    answers: { ...answers },
    actions: [CustomerActions.signInSuccess({ id: 1 })],
  });
  // Without the key the card itself is never sent.
  server.replies["cardtokens/init"] = new Refused("Not this one");
  fireEvent.click(screen.getByLabelText("add"));
  await settle();
  expect(navigator.showOverlay).toHaveBeenCalledTimes(1);
  expect(listed()).toBe("123 true,9 false");
});

test.each([
  ["kept all the same", [{ id_token: 5, cc_masked: "**** 4242" }], true],
  ["lost with it", [], false],
])("a card whose answer was lost is %s", async (_, more, isKept) => {
  const { server } = await show(<Cards />, {
    marketplace: "rerududire",
    answers: { ...answers },
    actions: [CustomerActions.signInSuccess({ id: 1 })],
  });
  // Only the post goes unanswered. The list that is fetched afterwards decides whether the card
  // counts as kept.
  server.replies.cardtokens = () =>
    server.asked.at(-1)?.startsWith("post") ? silence : [...answers.cardtokens, ...more];
  fireEvent.click(screen.getByLabelText("add"));
  await settle();
  expect(screen.getByRole("status").ariaBusy).toBe(String(!isKept));
});
