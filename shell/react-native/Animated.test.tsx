/*
 * Checks that animated values reach the element's style, and that motion and fading do so without
 * rendering the children again. The values live outside the components, so a test moves them
 * directly and then reads the style.
 */
import { act, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import { Animated } from "./Animated";

/**
 * Counts how often the child inside the animated view is rendered.
 */
const drawn = vi.fn();
function Watched({ children }: { children?: ReactNode }) {
  drawn();
  return children;
}
const shift = new Animated.Value(0);
const width = new Animated.Value(10);
const Box = ({ isRed = false }) => (
  <Animated.View
    testID="box"
    style={{
      backgroundColor: isRed ? "red" : "blue",
      opacity: shift.interpolate({ inputRange: [0, 10], outputRange: [1, 0] }),
      transform: [{ translateX: shift }, { scale: 2 }],
    }}
  >
    <Watched />
  </Animated.View>
);

test("motion and fading draw nothing again, and stay when something else does", () => {
  const { rerender } = render(<Box />);
  const { style } = screen.getByTestId("box");
  // Forgets the first render, so that only calls caused by the motion count.
  drawn.mockClear();
  act(() => shift.setValue(5));
  expect(drawn).not.toHaveBeenCalled();
  // Halfway from 0 to 10, the opacity is halfway from 1 to 0.
  expect([style.transform, style.opacity]).toEqual(["translateX(5px) scale(2)", "0.5"]);
  // A render for another reason must not put the starting position back.
  rerender(<Box isRed />);
  expect([style.transform, style.opacity]).toEqual(["translateX(5px) scale(2)", "0.5"]);
  act(() => shift.setValue(0));
  expect([style.transform, style.opacity]).toEqual(["translateX(0px) scale(2)", "1"]);
});

test("other animated styles arrive, too", () => {
  render(<Animated.View testID="bar" style={{ width }} />);
  act(() => width.setValue(25));
  expect(screen.getByTestId("bar").style.width).toBe("25px");
});
