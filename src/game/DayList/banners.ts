import type { CmsModuleItem } from "../../cms/CmsPage";
import { ThemeManager } from "../../theme/ThemeManager";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";

const numberOf = (record: unknown): number | undefined => {
  const ratio = isRecord(record) ? Number(record.ratio) : Number.NaN;
  return ratio > 0 ? ratio : undefined;
};

/** How high a row of banners is, in per cent of its width: as it says itself, or as its first banner does. */
function ratioOf(row: CmsModuleItem | undefined): number | undefined {
  const { banners } = (row ?? {}) as { banners?: readonly unknown[] };
  return numberOf(row) ?? numberOf(present(banners)[0]);
}

/** The height of a row among the matches, which is square where nobody says otherwise. */
export const bannerHeight = (row: CmsModuleItem | undefined): number =>
  row ? Math.floor(((ratioOf(row) ?? 100) / 100) * ThemeManager.metrics.screenWidth()) : 0;
