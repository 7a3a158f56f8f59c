/*
 * Pulls a list by touch and checks that a refresh is asked for once after a long pull from the
 * top, and not otherwise.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { RefreshControl, ScrollView, Text } from "react-native";
import { expect, test, vi } from "vitest";

// Half the pull must reach 64: 140 gives 70, 60 only 30. At a scrollTop of 300 no pull begins.
test.each([
  ["far enough from the top", { pull: 140, from: 0 }, 1],
  ["a little", { pull: 60, from: 0 }, 0],
  ["within the list", { pull: 140, from: 300 }, 0],
])("a list that is pulled %s loads again: %o", (_name, { pull, from }, times) => {
  const onRefresh = vi.fn();
  render(
    <ScrollView testID="list" refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}>
      <Text>row</Text>
    </ScrollView>,
  );
  screen.getByTestId("list").scrollTop = from;
  const row = screen.getByText("row");
  const at = (clientY: number) => ({
    touches: [{ identifier: 0, clientY }],
    changedTouches: [{ identifier: 0, clientY }],
  });
  fireEvent.touchStart(row, at(100));
  fireEvent.touchMove(row, at(100 + pull));
  // A lifted finger is gone from `touches`.
  fireEvent.touchEnd(row, { ...at(100 + pull), touches: [] });
  expect(onRefresh).toHaveBeenCalledTimes(times);
});
