/*
 * Styles for the account header's row and for what stands at its end. ChatLink uses them too, so a
 * change to end, icon or chat also shows wherever that link is placed.
 */
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

/**
 * The title takes the free width and so pushes the last part to the edge. The back button is
 * larger than its 20-point icon to be easier to hit.
 */
export const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: HTSpacing.level5,
    minHeight: 56,
    paddingHorizontal: HTSpacing.level8,
  },
  back: { alignItems: "center", justifyContent: "center", width: 28, height: 44 },
  backIcon: { width: 20, height: 20, tintColor: HTColors.fontPrimary },
  title: { flex: 1, color: HTColors.fontPrimary, fontSize: HTFontSizes.level10, fontWeight: "bold" },
  end: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level2 },
  logo: { width: 57, height: 36 },
  icon: { width: 20, height: 20 },
  time: { color: HTColors.primary, fontSize: HTFontSizes.level7, fontWeight: "bold" },
  remaining: { color: HTColors.primary, fontSize: HTFontSizes.level4 },
  chat: { color: HTColors.primary, fontSize: HTFontSizes.level6, textDecorationLine: "underline" },
});
