import { expect, test, vi } from "vitest";
import { press, show } from "../../../shell/testing/showScreen";
import { CustomKeyboard } from "./CustomKeyboard";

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
