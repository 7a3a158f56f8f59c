/*
 * Checks that pressing the button again while the first request is unanswered does not send a
 * second one.
 */
import { expect, test } from "vitest";
import { later } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { DigitalAttachScreen } from "./DigitalAttachScreen";

test("plans are asked into the cart once, however often the button is pressed", async () => {
  const options = [{ sku: "p", offer_code: "p", title: "2 years", price: 99 }];
  const attachments = { a: [{ code: "care", name: "Care", options }] };
  // Holds the server's answer back until answer is called, which keeps the screen in its loading
  // state.
  const { reply, answer } = later();
  const { server } = await showScreen(
    DigitalAttachScreen,
    { offerCode: "a", attachments },
    { answers: { "attach-digital-attachments": reply } },
  );
  await press(/2 years/, "checkbox");
  // Both presses come before the answer, so the second meets RELOADING in attach and returns
  // early.
  for (const _time of [1, 2]) await press("CONTINUE");
  answer({ cartCount: 1, items: [] });
  await settle(100);
  // A second request would add a second body to this list.
  expect(server.bodies).toEqual([{ offerCode: "a", attachments: ["p"] }]);
});
