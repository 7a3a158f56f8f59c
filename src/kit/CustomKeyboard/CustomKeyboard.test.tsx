/*
 * Checks what the pad reports for its own keys and for those of a real keyboard. `value` stays
 * fixed within each test, so every report is built from the starting text and not from the report
 * before it.
 */
import { fireEvent } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { press, show } from "../../../shell/testing/showScreen";
import { CustomKeyboard } from "./CustomKeyboard";

// A refused second point and a delete on an empty text are still reported, unchanged; only a
// barred key makes no call.
test.each([
  ["0", "5", false, ["05"]],
  ["", ".", false, ["."]],
  ["1.2", ".", false, ["1.2"]],
  ["12", "Delete", true, ["1"]],
  ["", "Delete", false, [""]],
  ["12", ".", true, []],
])("after %j the key %s, barred %s, makes it %j", async (value, key, disabled, reported) => {
  const onChangeHandler = vi.fn();
  await show(<CustomKeyboard hasDecimal {...{ value, disabled, onChangeHandler }} />);
  await press(key);
  expect(onChangeHandler.mock.calls.flat()).toEqual(reported);
});

test("keys of a real keyboard type, too, unless they are typed into a field", async () => {
  const onChangeHandler = vi.fn();
  const { container } = await show(
    <>
      <CustomKeyboard hasDecimal value="1" onChangeHandler={onChangeHandler} />
      <input />
    </>,
  );
  // From "1" the first three keys give "15", "1." and "", while "a" belongs to no key.
  for (const key of ["5", ".", "Backspace", "a"]) fireEvent.keyDown(document.body, { key });
  fireEvent.keyDown(container.querySelector("input") as Element, { key: "7" });
  expect(onChangeHandler.mock.calls.flat()).toEqual(["15", "1.", ""]);
});
