/*
 * Checks where the focus is after a refusal: in the input for somebody on a keyboard, elsewhere
 * for somebody using touch. Each case sends a key or a pointer event before it applies the code,
 * and Refusing stands in for the server.
 */
import { fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { expect, test } from "vitest";
import { settle, show } from "../../../shell/testing/showScreen";
import { CouponField } from "./CouponField";

/** Refuses each code a moment after it was applied. */
function Refusing() {
  const [state, setState] = useState<{ isLoading: boolean; code?: string; error?: string }>({
    isLoading: false,
  });
  const apply = (code: string) => {
    setState({ isLoading: true });
    // The delay lets a render with isLoading true come first; the field reacts to the change from
    // true to false.
    setTimeout(() => setState({ isLoading: false, code, error: "No such coupon" }), 10);
  };
  return <CouponField {...state} onApply={apply} onRemove={() => undefined} />;
}

test.each([
  [
    "keys go back to the field of a refused code",
    () => fireEvent.keyDown(document.body, { key: "Enter" }),
    true,
  ],
  ["fingers find no keyboard open again", () => fireEvent.pointerDown(document.body), false],
])("%s", async (_, use, isBack) => {
  await show(<Refusing />);
  const field = screen.getByRole("textbox");
  fireEvent.change(field, { target: { value: "NOPE" } });
  use();
  fireEvent.click(screen.getByRole("button", { name: "Apply" }));
  // Waits 50 ms, well past the 10 ms that the refusal takes.
  await settle(50);
  expect(screen.getByText("No such coupon")).toBeTruthy();
  expect(document.activeElement === screen.getByRole("textbox")).toBe(isBack);
});
