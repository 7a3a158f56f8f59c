/*
 * Checks the name and state that a pressable gives to a screen reader.
 */
import { screen } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test } from "vitest";
import { show } from "../../../shell/testing/showScreen";
import { About, Touchable } from ".";

// The subject is added only to a button's label that lacks it: "Open Lamp" has it already, and a
// radio is named by itself. A number must not break the search for it, and no label leaves no
// attribute.
test.each([
  ["Remove", undefined, "Remove: Lamp"],
  ["Open Lamp", undefined, "Open Lamp"],
  ["2", "radio", "2"],
  [1762 as unknown as string, undefined, "1762: Lamp"],
  [undefined, undefined, null],
] as const)("what is about a lamp and called %s, as a %s, says %s", async (label, role, name) => {
  await show(
    <About value="Lamp">
      <Touchable accessibilityLabel={label} accessibilityRole={role ?? "button"} />
    </About>,
  );
  expect(screen.getByRole(role ?? "button").getAttribute("aria-label")).toBe(name);
});

test("what is chosen says so, and is found by who can't see it", async () => {
  await show(
    <Touchable accessibilityLabel={undefined} accessibilityState={{ selected: true }}>
      <Text>Groceries</Text>
    </Touchable>,
  );
  // Found by its role, though it has no onPress.
  const button = screen.getByRole("button");
  expect(button.getAttribute("aria-current")).toBe("true");
  expect(button.tabIndex).toBe(0);
});
