import type { ProductBoxProps } from "../../../../src/kit/ProductBox";
import type { InstantHit } from "../../catalog/InstantHit";
import { InstantProductBoxHorizontal } from "./InstantProductBoxHorizontal";
import { InstantProductBoxVertical } from "./InstantProductBoxVertical";

/** One product of the instant marketplace, in a grid or in a line of its own. */
export function InstantProductBox({ horizontal = false, item, ...rest }: ProductBoxProps) {
  const Tile = horizontal ? InstantProductBoxHorizontal : InstantProductBoxVertical;
  return <Tile {...rest} item={item as InstantHit} />;
}
