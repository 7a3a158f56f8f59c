import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { expect, test } from "vitest";
import { ScrollPositionProvider } from ".";

test("a list that moves by itself has not turned back", () => {
  const moves: string[] = [];
  const { onScroll } = new ScrollPositionProvider({
    onMoveDown: () => moves.push("down"),
    onMoveUp: () => moves.push("up"),
  });
  const scroll = (y: number, height = 600, length = 2000) =>
    onScroll({
      nativeEvent: { contentOffset: { y }, contentSize: { height: length }, layoutMeasurement: { height } },
    } as NativeSyntheticEvent<NativeScrollEvent>);
  scroll(1300);
  scroll(1400);
  // The bar above it has left: the same end shows at a smaller offset.
  scroll(1348, 652);
  expect(moves).toEqual(["down"]);
  scroll(1320, 652);
  expect(moves).toEqual(["down", "up"]);

  scroll(1360);
  // A row above turned out lower than it was thought to be.
  scroll(1310, 600, 1950);
  expect(moves).toEqual(["down", "up", "down"]);
});
