export interface Size {
  width: number;
  height: number;
}

interface Inset {
  x: number;
  y: number;
}

/** How far the corners of the box lie inside those of the picture, in points of the picture as it is shown. */
export interface CropBox {
  topLeft: Inset;
  bottomRight: Inset;
}

export const wholePicture: CropBox = { topLeft: { x: 0, y: 0 }, bottomRight: { x: 0, y: 0 } };

/** Room for the fingers between two corners. */
const SMALLEST = 136;

/** What becomes of a wished box: it stays inside the picture, and a side that would grow too short keeps its old place. */
export function settle(current: CropBox, wished: CropBox, shown: Size): CropBox {
  const inside = (value: number) => Math.max(0, value);
  const side = (axis: keyof Inset, length: number): [first: number, last: number] => {
    const first = inside(wished.topLeft[axis]);
    const last = inside(wished.bottomRight[axis]);
    return first + last > length - SMALLEST
      ? [current.topLeft[axis], current.bottomRight[axis]]
      : [first, last];
  };
  const [left, right] = side("x", shown.width);
  const [top, bottom] = side("y", shown.height);
  return { topLeft: { x: left, y: top }, bottomRight: { x: right, y: bottom } };
}

/** The parts of the box that a finger can take; the middle moves all of it. */
export type Grip = "topLeft" | "topRight" | "bottomLeft" | "bottomRight" | "middle";

const isLeft = (grip: Grip) => grip === "topLeft" || grip === "bottomLeft" || grip === "middle";
const isRight = (grip: Grip) => grip === "topRight" || grip === "bottomRight" || grip === "middle";
const isTop = (grip: Grip) => grip === "topLeft" || grip === "topRight" || grip === "middle";
const isBottom = (grip: Grip) => grip === "bottomLeft" || grip === "bottomRight" || grip === "middle";

/** The box that a drag asks for, from where it was when the drag began. */
export function drag(start: CropBox, grip: Grip, dx: number, dy: number): CropBox {
  const { topLeft, bottomRight } = start;
  return {
    topLeft: {
      x: Math.round(topLeft.x + (isLeft(grip) ? dx : 0)),
      y: Math.round(topLeft.y + (isTop(grip) ? dy : 0)),
    },
    bottomRight: {
      x: Math.round(bottomRight.x - (isRight(grip) ? dx : 0)),
      y: Math.round(bottomRight.y - (isBottom(grip) ? dy : 0)),
    },
  };
}

/** As the catalog takes it: left, top, right and bottom edge in pixels of the picture. None for all of it. */
export function toImageBox(
  { topLeft, bottomRight }: CropBox,
  shown: Size,
  picture: Size,
): number[] | undefined {
  if (topLeft.x + topLeft.y + bottomRight.x + bottomRight.y === 0) return undefined;
  const scale = picture.width / shown.width;
  const edges = [topLeft.x, topLeft.y, shown.width - bottomRight.x, shown.height - bottomRight.y];
  return edges.map((edge) => Math.round(edge * scale));
}

/** The picture's size where it is shown whole in a given room. */
export function fitInto(room: Size, picture: Size): Size {
  const scale = Math.min(room.width / picture.width, room.height / picture.height);
  return { width: Math.floor(picture.width * scale), height: Math.floor(picture.height * scale) };
}
