import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { expect, test } from "vitest";
import { ScrollPositionProvider } from ".";

test("a list that grows at its end has not turned back", () => {
  const moves: string[] = [];
  const { onScroll } = new ScrollPositionProvider({
    onMoveDown: () => moves.push("down"),
    onMoveUp: () => moves.push("up"),
  });
  const scroll = (y: number, height = 600) =>
    onScroll({
      nativeEvent: { contentOffset: { y }, contentSize: { height: 2000 }, layoutMeasurement: { height } },
    } as NativeSyntheticEvent<NativeScrollEvent>);
  scroll(1300);
  scroll(1400);
  // The bar above it has left: the same end shows at a smaller offset.
  scroll(1348, 652);
  expect(moves).toEqual(["down"]);
  scroll(1320, 652);
  expect(moves).toEqual(["down", "up"]);
});
