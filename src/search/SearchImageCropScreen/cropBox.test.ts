/*
 * Checks the crop arithmetic without any view: drags are passed through settle as on the screen,
 * and boxes are converted to pixels.
 */
import { expect, test } from "vitest";
import { type CropBox, drag, type Grip, settle, toImageBox, wholePicture } from "./cropBox";

const shown = { width: 400, height: 300 };
/**
 * The arguments are insets from each edge, not coordinates, so four zeros mean the whole picture.
 */
const box = (left: number, top: number, right: number, bottom: number): CropBox => ({
  topLeft: { x: left, y: top },
  bottomRight: { x: right, y: bottom },
});

// With 400 shown and at least 136 kept, left and right may take up 264 together; the last row
// lands exactly there and is accepted.
test.each<[string, CropBox, Grip, number, number, CropBox]>([
  ["a corner moves alone", box(0, 0, 0, 0), "bottomLeft", 50, -40, box(50, 0, 0, 40)],
  ["the middle moves both, in whole points", box(50, 50, 50, 50), "middle", 10.4, -20.6, box(60, 29, 40, 71)],
  ["the edge holds one side while the other follows", box(50, 0, 50, 0), "middle", -80, 0, box(0, 0, 130, 0)],
  [
    "too narrow keeps the width and still takes the height",
    box(50, 0, 50, 0),
    "topLeft",
    200,
    30,
    box(50, 30, 50, 0),
  ],
  [
    "too low keeps the height and still takes the width",
    box(0, 50, 0, 50),
    "topLeft",
    30,
    100,
    box(30, 50, 0, 50),
  ],
  ["136 points are enough", box(0, 0, 0, 0), "topRight", -264, 164, box(0, 164, 264, 0)],
])("%s", (_, start, grip, dx, dy, expected) => {
  expect(settle(start, drag(start, grip, dx, dy), shown)).toEqual(expected);
});

test("the catalog gets the edges in pixels, and none for the whole picture", () => {
  const picture = { width: 1200, height: 900 };
  // The scale is 1200 / 400 = 3, so the right edge is (400 - 40) * 3 = 1080.
  expect(toImageBox(box(10, 20, 40, 0), shown, picture)).toEqual([30, 60, 1080, 900]);
  expect(toImageBox(wholePicture, shown, picture)).toBeUndefined();
});
