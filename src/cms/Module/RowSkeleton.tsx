/*
 * Draws a placeholder with the measurements of the product carousel: one block for the title, four
 * for the pictures and four for the lines under them.
 */
import { NewLoadingState } from "../../kit/NewLoadingState";
import { blocks } from "../../kit/NewLoadingState/blocks";
import { ThemeManager } from "../../theme/ThemeManager";
import { carouselStyles } from "../products/ProductCarouselModule/styles";

/** Stands for a row of products, header and all, until they are there. */
export function RowSkeleton() {
  const { itemWidth, height } = carouselStyles();
  // The 8 taken off here is the gap of `row`, so the boxes follow each other in steps of exactly
  // `itemWidth`.
  const width = itemWidth - 8;
  const picture = ThemeManager.metrics.productBoxCarouselImageHeight();
  const row = { flexDirection: "row", gap: 8, marginStart: ThemeManager.metrics.edgeSpacing() } as const;
  return (
    <NewLoadingState
      skeletonArray={[
        blocks(1, { width: 150, height: 20 }, { ...row, marginTop: 8, marginBottom: 11 }),
        blocks(4, { width, height: picture }, row),
        blocks(4, { width, height: 12 }, { ...row, height: height - picture, paddingTop: 12 }),
      ]}
    />
  );
}
