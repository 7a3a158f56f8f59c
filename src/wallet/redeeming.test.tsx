/*
 * Redeems a gift card in the two places that offer it, against a server that first stays silent
 * and then refuses with a reason. A lost answer must warn that the code may be used up, while a
 * refusal shows the server's words.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { Refused, silence } from "../../shell/testing/fakeServer";
import { press, show } from "../../shell/testing/showScreen";
import { GiftCardRedeem } from "./GiftCardRedeem";
import GiftCardRedeemScreen from "./GiftCardRedeemScreen";

const onAdded = vi.fn();

test.each([
  ["the gift cards' page", <GiftCardRedeem key="" onTopUpSuccess={onAdded} />, "Top up", 0],
  [
    "the wallet",
    <GiftCardRedeemScreen
      key=""
      componentId=""
      navigator={fakeNavigator()}
      currencyName="AED"
      onSuccess={onAdded}
    />,
    "Redeem a gift card",
    // The wallet reads its balance again.
    1,
  ],
])(
  "on %s a code without an answer may be used up, and a refused one says why",
  async (_name, element, button, told) => {
    // Both rows share this mock, so the calls of the row before must not count.
    onAdded.mockClear();
    const { server } = await show(element, { answers: { "gift-card": silence } });
    // The gift cards' page needs a press to show its form; the wallet's screen starts with it.
    if (!told) await press("Redeem a gift card");
    fireEvent.change(screen.getByRole("textbox"), { target: { value: "ZARN-1" } });
    await press(button);
    expect(document.body.textContent).toContain("Look at your balance before you try again");
    expect(onAdded).toHaveBeenCalledTimes(told);
    server.replies["gift-card"] = new Refused("This card has been used", 400);
    await press(button);
    expect(document.body.textContent).toContain("This card has been used");
    // Still the same count: a refusal adds no credits, so the wallet isn't told again.
    expect(onAdded).toHaveBeenCalledTimes(told);
    // A 500 with a message is an answer all the same, so its reason is shown instead of the
    // warning.
    server.replies["gift-card"] = new Refused("This card has expired", 500);
    await press(button);
    expect(document.body.textContent).toContain("This card has expired");
  },
);
