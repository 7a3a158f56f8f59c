import { I18n } from "../../i18n/I18n";
import { NewLoadingState } from "../../kit/NewLoadingState";
import { blocks } from "../../kit/NewLoadingState/blocks";
import { ThemeManager } from "../../theme/ThemeManager";
import { carouselStyles } from "../products/ProductCarouselModule/styles";

/** Stands for a row of products, header and all, until they are there. */
export function RowSkeleton() {
  const { itemWidth, height } = carouselStyles();
  // The 8 taken off returns as the gap between blocks: an item width of 158 gives blocks of 150
  // that still start 158 apart.
  const width = itemWidth - 8;
  const picture = ThemeManager.metrics.productBoxCarouselImageHeight();
  // What remains of the item's height below the picture and the first text line, whose height and
  // top margin are 12 each. A height of 300 with a picture of 160 leaves 116.
  const rest = { height: height - picture - 24, paddingTop: 8 };
  const row = { flexDirection: "row", gap: 8, marginStart: ThemeManager.metrics.edgeSpacing() } as const;
  return (
    <NewLoadingState
      skeletonArray={[
        blocks(1, { width: 150, height: 20 }, { ...row, marginTop: 8, marginBottom: I18n.isRTL() ? 21 : 11 }),
        blocks(4, { width, height: picture }, row),
        blocks(4, { width, height: 12 }, { ...row, marginTop: 12 }),
        blocks(4, { width: 0.6 * width, height: 12, marginEnd: 0.4 * width }, { ...row, ...rest }),
      ]}
    />
  );
}
