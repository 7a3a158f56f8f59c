import { ThemeManager } from "../../../theme/ThemeManager";
import { amountOf } from "../../../utils/amountOf";
import { type BannerRow, bannersOf, type CmsBanner } from "../CmsBanner";

const gapOr = (innerSpacing: unknown, fallback: number) =>
  typeof innerSpacing === "number" ? innerSpacing : fallback;

/** How wide the banners of a carousel are, and how far apart. */
export function carouselLayout(row: BannerRow, width: number) {
  const perView = amountOf(row.numPerView) || 2.5;
  const gap = bannersOf(row).length === 1 || perView === 1 ? 0 : gapOr(row.innerSpacing, 10);
  const beside = perView - 1;
  const gaps = Math.floor(beside) + (beside % 2 === 0 ? 2 : 1);
  return {
    perView,
    gap,
    bannerWidth: (width - Math.ceil(perView) * gap) / perView,
    /** Of a carousel that snaps to whole slides. */
    slideWidth: Math.ceil((width - gaps * gap) / perView),
  };
}

export function gridLayout({ numPerRow, innerSpacing }: BannerRow, width: number) {
  const columns = amountOf(numPerRow) || 1;
  const gap = gapOr(innerSpacing, 15);
  const room = width - 2 * ThemeManager.metrics.staticPagePadding();
  return { columns, gap, bannerWidth: Math.floor((room - (columns - 1) * gap) / columns) };
}

/** The banners of a scroller stand one above the other, so many rows to a column. */
export function scrollerLayout({ numPerRow, rowsPerGroup, innerSpacing }: BannerRow, width: number) {
  const columns = amountOf(numPerRow) || 5;
  const gap = gapOr(innerSpacing, ThemeManager.metrics.staticPagePadding());
  const bannerWidth = Math.floor((width - (columns + 1) * gap) / columns);
  return { columns, rows: rowsPerGroup || 2, gap, bannerWidth };
}

/** The columns of a scroller; the last may be shorter. */
export function getScrollerGroups(row: BannerRow, rows: number): CmsBanner[][] {
  const banners = bannersOf(row);
  return Array.from({ length: Math.ceil(banners.length / rows) }, (_, group) =>
    banners.slice(group * rows, (group + 1) * rows),
  );
}
