import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Text } from "../Text";
import { Button } from "./Button";

test("a button shows its content rather than its title, and neither without a press handler", () => {
  const onPress = vi.fn();
  render(
    <Button title="Save" onPress={onPress}>
      <Text>♥</Text>
    </Button>,
  );
  expect(screen.queryByText("Save")).toBeNull();
  fireEvent.click(screen.getByRole("button", { name: "Save" }));
  expect(onPress).toHaveBeenCalledOnce();
  render(<Button title="Dead" />);
  expect(screen.queryByText("Dead")).toBeNull();
});
