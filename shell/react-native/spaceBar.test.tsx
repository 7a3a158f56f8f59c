/*
 * Presses and releases the space bar on a touchable of each of four roles and expects a single
 * press from the pair of events.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { TouchableOpacity } from "react-native";
import { expect, test, vi } from "vitest";

test.each(["checkbox", "radio", "switch", "tab"] as const)("the space bar presses a %s", (role) => {
  const onPress = vi.fn();
  render(<TouchableOpacity accessibilityRole={role} onPress={onPress} />);
  const control = screen.getByRole(role);
  fireEvent.keyDown(control, { key: " " });
  fireEvent.keyUp(control, { key: " " });
  expect(onPress).toHaveBeenCalledTimes(1);
});
