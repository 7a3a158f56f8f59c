import type { ImageSource } from "../kit/Image";
import { ThemeManager } from "../theme/ThemeManager";

/** The mark of the marketplace that a prize is for. */
export function getImage(mpCode?: string): ImageSource | undefined {
  const { stwFood, stwZarn, stwQuickos } = ThemeManager.icons;
  const images: Record<string, () => ImageSource> = { food: stwFood, zarn: stwZarn, quickos: stwQuickos };
  return mpCode && Object.hasOwn(images, mpCode) ? images[mpCode]?.() : undefined;
}
