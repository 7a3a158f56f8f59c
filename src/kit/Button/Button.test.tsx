/*
 * Checks Button through what a user can find: its visible text, its spoken name and the effect of
 * a press, with PrimaryButton and HapticsView beside it where they matter. The last test checks
 * the types rather than behaviour.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { HapticsView } from "../HapticsView";
import { PrimaryButton } from "../PrimaryButton";
import { Text } from "../Text";
import { Button } from "./Button";

test("a button shows its content rather than its title, and neither without a press handler", () => {
  const onPress = vi.fn();
  render(
    <Button title="Save" onPress={onPress}>
      <Text>♥</Text>
    </Button>,
  );
  // The title is not drawn beside children, yet the next query finds the button by it, because it
  // is the default accessibilityLabel.
  expect(screen.queryByText("Save")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Save" }));
  expect(onPress).toHaveBeenCalledOnce();
  render(<Button title="Dead" />);
  expect(screen.queryByText("Dead")).toBeNull();
});

test("a busy button ignores presses; Button keeps its title's room, PrimaryButton gives it to the loader", () => {
  const onPress = vi.fn();
  render(<Button title="Save" onPress={onPress} isLoading />);
  render(<PrimaryButton title="Pay" onPress={onPress} isLoading />);
  // Both buttons share one mock, so a press let through by either would fail the test.
  for (const button of screen.getAllByRole("button")) fireEvent.click(button);
  expect(onPress).not.toHaveBeenCalled();
  // Text at opacity 0 is still in the tree and keeps its room, while the text of Pay is gone and
  // only its spoken name is left.
  expect(getComputedStyle(screen.getByText("Save")).opacity).toBe("0");
  expect(screen.queryByText("Pay")).toBeNull();
  expect(screen.getByRole("button", { name: "Pay" })).toBeTruthy();
});

test("a press is felt, unless that is off", () => {
  const phone = fakePlatform();
  providePlatform(phone);
  const { rerender } = render(
    <HapticsView hapticsStyle="soft">
      <Button title="Star" onPress={() => undefined} />
    </HapticsView>,
  );
  fireEvent.click(screen.getByRole("button"));
  expect(phone.haptics.trigger).toHaveBeenCalledExactlyOnceWith("soft");
  rerender(
    <HapticsView hapticsStyle="soft" disabled>
      <Button title="Star" onPress={() => undefined} />
    </HapticsView>,
  );
  fireEvent.click(screen.getByRole("button"));
  // Still the one call from the first press, so the second added nothing.
  expect(phone.haptics.trigger).toHaveBeenCalledOnce();
});

test("a pressable without a spoken name does not compile", () => {
  // @ts-expect-error an icon says nothing by itself
  const silent = <Button onPress={() => undefined} renderAfter={() => <Text>♥</Text>} />;
  expect(silent).toBeTruthy();
});
