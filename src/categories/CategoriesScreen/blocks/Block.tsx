/*
 * Chooses the component that draws a menu block by the block's type and hands all props on to it.
 * The three column types share one grid, which reads the type again for its layout.
 */
import { type ComponentType, memo } from "react";
import { CategoryTypes } from "../../../store/statuses";
import type { BlockProps } from "./BlockProps";
import { Category } from "./Category";
import { CategoryHeader } from "./CategoryHeader";
import { CategoryHistory } from "./CategoryHistory";
import { CategorySimpleText } from "./CategorySimpleText";
import { CategorySubmenu } from "./CategorySubmenu";

/** A block of a kind that is not known draws nothing. */
const components: Readonly<Record<string, ComponentType<BlockProps>>> = {
  [CategoryTypes.SUBMENU]: CategorySubmenu,
  [CategoryTypes.HEADING]: CategoryHeader,
  [CategoryTypes.HISTORY]: CategoryHistory,
  [CategoryTypes.COLUMN_1]: Category,
  [CategoryTypes.COLUMN_2]: Category,
  [CategoryTypes.COLUMN_3]: Category,
  [CategoryTypes.SIMPLE_TEXT]: CategorySimpleText,
};

export const Block = memo(function Block(props: BlockProps) {
  const { type = "" } = props.category;
  // A plain lookup would also find inherited members, so a type such as "constructor" would yield
  // something that is no block.
  const Component = Object.hasOwn(components, type) ? components[type] : undefined;
  return Component ? <Component {...props} /> : null;
});
