import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../marketplace/settings";
import { isNumber, readNumber } from "./readNumber";
import { ZURPhoneVerificationScreen } from "./ZURPhoneVerificationScreen";

beforeEach(() => void vi.useFakeTimers({ shouldAdvanceTime: true }));
afterEach(() => void vi.useRealTimers());

async function show(reply: unknown) {
  const onVerify = vi.fn();
  const actions = [SettingsActions.getSettingsSuccess({ country: { code: "AE", dial_code: "+971" } })];
  const shown = await showScreen(
    ZURPhoneVerificationScreen,
    { onVerify },
    { answers: { "phone/verify": reply }, actions },
  );
  fireEvent.change(screen.getByLabelText("Number"), { target: { value: "501234567" } });
  await press("Next");
  return { ...shown, onVerify };
}

test("a code goes to the number, another after half a minute, and the right one proves it", async () => {
  const { server, onVerify } = await show({ data: { remaining_attempts: "2", show_sms: true } });
  const phone = "+971-501234567";
  expect(server.bodies.at(-1)).toEqual({ phone, id_address: 0, verify_method: "sms" });
  expect(screen.queryByRole("button", { name: "Send another" })).toBeNull();
  await settle(31_000);
  await press("Send another");
  const code = screen.getByPlaceholderText("0000");
  fireEvent.change(code, { target: { value: "123" } });
  expect(screen.getByRole("button", { name: "Confirm" }).getAttribute("aria-disabled")).toBe("true");
  fireEvent.change(code, { target: { value: "1234" } });
  server.replies["phone/verify"] = new Refused("Wrong code");
  await press("Confirm");
  expect(screen.getByText("Wrong code")).toBeTruthy();
  server.replies["phone/verify"] = {};
  await press("Confirm");
  expect(server.bodies.at(-1)).toEqual({ phone, id_address: 0, code: "1234" });
  expect(onVerify).toHaveBeenCalledExactlyOnceWith(phone);
});

test.each([
  ["+971 50 123 4567", "501234567"],
  ["00971501234567", "501234567"],
  ["٠٥٠١٢٣٤٥٦٧", "501234567"],
  ["5012345678", "501234567"],
  ["0501", "0501"],
  ["+966507123456", undefined],
])("of %s, typed or pasted, the number is %s", (text, number) => {
  const typed = [...text].reduce((held, key) => readNumber(held + key, "+971", 9), "");
  for (const found of [typed, readNumber(text, "+971", 9)]) {
    expect(isNumber(found) ? found : undefined).toBe(number);
  }
});

test.each([
  ["as the server writes it", { phone: "+971-50-1234567" }, "+971-50-1234567"],
  ["as it was sent", {}, "+971-501234567"],
])("a number that is known already needs no code; its opener gets it %s", async (_, more, phone) => {
  const { onVerify } = await show({ isPhoneVerified: true, ...more });
  expect(onVerify).toHaveBeenCalledExactlyOnceWith(phone);
});

test("an answer that comes after the customer has left reaches nobody", async () => {
  const { server, onVerify, unmount } = await show({ data: {} });
  fireEvent.change(screen.getByPlaceholderText("0000"), { target: { value: "1234" } });
  server.replies["phone/verify"] = () => new Promise((resolve) => setTimeout(() => resolve({}), 500));
  await press("Confirm");
  unmount();
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(onVerify).not.toHaveBeenCalled();
});
