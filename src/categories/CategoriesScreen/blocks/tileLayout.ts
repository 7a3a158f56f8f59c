import { CategoryTypes } from "../../../store/statuses";
import { ThemeManager } from "../../../theme/ThemeManager";

const columnsOf = (type?: string): number =>
  type === CategoryTypes.COLUMN_1 ? 1 : type === CategoryTypes.COLUMN_2 ? 2 : 3;

/** How wide the tiles of a grid are, and the gap after the one at a position. */
export function tileLayout(type?: string) {
  const { screenWidth, mainCategoryWidth, edgeSpacing, categorySpacing } = ThemeManager.metrics;
  const columns = columnsOf(type);
  const available = screenWidth() - mainCategoryWidth() - 2 * edgeSpacing();
  return {
    width: columns === 1 ? available : Math.floor((available - (columns - 1) * categorySpacing()) / columns),
    spacing: (position: number) => ((position + 1) % columns === 0 ? 0 : categorySpacing()),
  };
}
