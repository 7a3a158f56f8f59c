/*
 * Checks the height that a picture takes at a width of 300 once it has loaded, with and without a
 * given ratio. The mocked `Image` draws nothing and only records its props, through which the test
 * fires `onLoad` itself and then reads the style of the latest render.
 */
import { act, render } from "@testing-library/react";
import { StyleSheet, type ViewStyle } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import type { ImageProps } from "../Image";
import { StaticImage, type StaticImageProps } from ".";

/**
 * Hoisted, because `vi.mock` is moved above the imports and its factory needs this function.
 */
const drawImage = vi.hoisted(() => vi.fn((_props: ImageProps) => null));
vi.mock("../Image", () => ({ Image: drawImage }));

beforeEach(() => providePlatform(fakePlatform()));

const url = "https://cdn.example/flat.png";

test.each<[string, StaticImageProps, height: number]>([
  ["with a ratio", { url, ratio: 50 }, 150],
  ["without a ratio", { url }, 75],
  ["with a ratio that is a text", { url, ratio: "50" }, 75],
  ["of the picture service", { path: "flat" }, 75],
  ["of the picture service with a ratio", { path: "flat", ratio: 50 }, 150],
])("a picture %s that is four times as wide as high", (_which, props, shown) => {
  // The load reports 800 by 200, so the learned ratio is 25. The style then carries an
  // `aspectRatio` of 4 instead of a `height`, and 300 / 4 = 75; a numeric ratio of 50 wins over it
  // and gives 150.
  render(<StaticImage {...props} width={300} />);
  const source = { uri: url, width: 800, height: 200 };
  act(() => drawImage.mock.lastCall?.[0].onLoad?.({ nativeEvent: { source } } as never));
  const { height, aspectRatio } = StyleSheet.flatten(drawImage.mock.lastCall?.[0].style) as ViewStyle;
  expect(height ?? 300 / Number(aspectRatio)).toBe(shown);
});
