/*
 * Renders December 2027 with a lower limit and only a next arrow, then presses buttons by their
 * spoken names to see which presses are reported.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test, vi } from "vitest";
import { MonthCalendar } from "./MonthCalendar";

test("reports the day or the month that was pressed, as far as its dates reach", () => {
  const onDayPress = vi.fn();
  const onMonthChange = vi.fn();
  render(
    <MonthCalendar
      month="2027-12-09"
      minimumDate="2027-12-03"
      renderArrow={(direction) => direction === "next" && <Text>›</Text>}
      onDayPress={onDayPress}
      onMonthChange={onMonthChange}
    />,
  );
  const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
  // 2 December lies before the minimum, so its button is there but disabled; the minimum itself
  // can be pressed.
  for (const day of ["2 December", "3 December", "31 December"]) press(day);
  expect(onDayPress.mock.calls).toEqual([["2027-12-03"], ["2027-12-31"]]);
  // An arrow without a picture is hidden from assistive technology, and so from a search by role.
  expect(screen.queryByRole("button", { name: "Previous month" })).toBeNull();
  press("Next month");
  // The month after December is 1, counted from one, in the next year.
  expect(onMonthChange.mock.calls).toEqual([[1, 2028]]);
});
