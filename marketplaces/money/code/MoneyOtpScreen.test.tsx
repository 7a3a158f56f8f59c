/*
 * Runs the code screen against a fake server and looks at the requests it makes and the screen it
 * pushes. Replies are set by a part of the path, and the transfer's status decides whether a
 * failed step ends in an error or in the result.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { MoneyOtpScreen } from "./MoneyOtpScreen";

/**
 * With this status, a failed step shows its own error instead of going on.
 */
const waits = { status: "VERIFICATION_REQUIRED" };
const props = { transferCode: "TR1", intent: "SEND" as const, clientSecret: "s", isUnregisteredUser: true };
const result = {
  screen: "zarn.MoneySendCreditsSuccessScreen",
  passProps: { transferCode: "TR1", clientSecret: "s", isUnregisteredUser: true, cardDetails: undefined },
};

/**
 * Types Arabic digits on purpose: the body expected below has them as 123456.
 */
async function confirm(answers: Record<string, Reply>) {
  const shown = await showScreen(MoneyOtpScreen, props, { answers, marketplace: "money" });
  fireEvent.change(screen.getAllByRole("textbox")[0] as HTMLElement, { target: { value: "١٢٣٤٥٦" } });
  await press("Confirm");
  return shown;
}

test("the code comes by itself, and the right one leads to the result", async () => {
  const { server, navigator } = await confirm({ "transfer/status": waits });
  expect(server.asked[0]).toBe("post /transfer/verify");
  expect(server.bodies.slice(0, 2)).toEqual([
    { transferCode: "TR1" },
    { transferCode: "TR1", otp: "123456" },
  ]);
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(result);
});

// The code stays in its boxes after a refusal, so the second press sends it again without any
// typing.
test("a wrong code is told, and another one may be typed", async () => {
  const { server, navigator } = await confirm({
    "verify/otp": new Refused("Wrong"),
    "transfer/status": waits,
  });
  expect(screen.getByRole("alert").textContent).toBe("Wrong");
  server.replies["verify/otp"] = {};
  await press("Confirm");
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(result);
});

test("a lost answer isn't taken for a no: the transfer itself says whether it goes on", async () => {
  const { navigator } = await confirm({ "verify/otp": silence, "transfer/status": { status: "SUCCESS" } });
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(result);
});

// Nothing is typed here: the refused mail alone makes the screen ask for the status, and SUCCESS
// leads on.
test("a transfer that needs no code goes on at once", async () => {
  const answers = { "transfer/verify": new Refused("No code"), "transfer/status": { status: "SUCCESS" } };
  const { navigator } = await showScreen(MoneyOtpScreen, props, { answers, marketplace: "money" });
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith(result);
});
