/*
 * Checks how keys work the app's controls: the space bar presses once, and arrows move the focus
 * within a group without pressing.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { TouchableOpacity, View } from "react-native";
import { expect, test, vi } from "vitest";

test.each(["checkbox", "radio", "switch", "tab"] as const)("the space bar presses a %s", (role) => {
  const onPress = vi.fn();
  render(<TouchableOpacity accessibilityRole={role} onPress={onPress} />);
  const control = screen.getByRole(role);
  fireEvent.keyDown(control, { key: " " });
  // Letting the key go must not add a second press.
  fireEvent.keyUp(control, { key: " " });
  expect(onPress).toHaveBeenCalledTimes(1);
});

// From a the focus goes on to b, past the disabled c to d, round the end to a, back round the
// start to d, and past c to b. From right to left only the left and right arrows trade places.
test.each([
  ["ltr", ["ArrowRight", "ArrowRight", "ArrowDown", "ArrowLeft", "ArrowUp"], "bdadb"],
  ["rtl", ["ArrowLeft", "ArrowLeft", "ArrowDown", "ArrowRight", "ArrowUp"], "bdadb"],
] as const)(
  "arrows move the focus among the choices of a group, %s, and choose none",
  (direction, keys, path) => {
    const onPress = vi.fn();
    render(
      <View accessibilityRole="radiogroup" style={{ direction }}>
        {[..."abcd"].map((name) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="radio"
            accessibilityLabel={name}
            disabled={name === "c"}
            onPress={onPress}
          />
        ))}
      </View>,
    );
    screen.getByRole("radio", { name: "a" }).focus();
    // Each key goes to what has the focus by then, so a step starts where the last one ended.
    const passed = keys.map((key) => {
      // What is prevented doesn't scroll the page.
      expect(fireEvent.keyDown(document.activeElement as Element, { key })).toBe(false);
      return document.activeElement?.getAttribute("aria-label");
    });
    expect(passed.join("")).toBe(path);
    expect(onPress).not.toHaveBeenCalled();
  },
);
