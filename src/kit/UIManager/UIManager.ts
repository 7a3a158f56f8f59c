import type { StyleProp, ViewStyle } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";

export type HeaderOffset = "header" | "statusbar" | "none";

const isRecord = (style: unknown): style is ViewStyle =>
  typeof style === "object" && style !== null && !Array.isArray(style);

const offsets: Record<HeaderOffset, () => number> = {
  header: () => ThemeManager.metrics.contentTopOffset(),
  statusbar: () => ThemeManager.metrics.statusBarHeight(),
  none: () => 0,
};

export class UIManager {
  /** Where content starts that must clear a bar. It takes the place of the style's own top spacing. */
  static contentTopOffset(kind: HeaderOffset, extra = 0, style?: StyleProp<ViewStyle>): number {
    return extra + UIManager.selectTopSpacingFromAnyStyle(style) + offsets[kind]();
  }

  /** Of a list of styles, the last that has a top spacing. */
  static selectTopSpacingFromAnyStyle(style: StyleProp<ViewStyle>): number {
    if (!Array.isArray(style)) return isRecord(style) ? UIManager.selectTopSpacingFromSingleStyle(style) : 0;
    const spacings = style.map((entry) =>
      isRecord(entry) ? UIManager.selectTopSpacingFromSingleStyle(entry) : 0,
    );
    return spacings.findLast((spacing) => spacing !== 0) ?? 0;
  }

  static selectTopSpacingFromSingleStyle(style: ViewStyle): number {
    return Number(style.paddingTop || style.paddingVertical || style.padding || 0);
  }

  /** Grows and shrinks with the screen, up to half as large again. */
  static relativeFontSize(size: number): number {
    return Math.floor(size * Math.min(ThemeManager.metrics.screenWidth() / 400, 1.5));
  }
}
