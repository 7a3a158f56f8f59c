/*
 * Draws one translated word in bold capitals, to be nested in a longer sentence, in whichever of
 * two theme colours the caller names.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes } from "../../theme/tokens";

/** The word that counts, in a sentence about delivery. */
export const Free = ({ color }: { color: "primary" | "statusOpen" }) => (
  <Text style={[styles.free, { color: HTColors[color] }]}>{I18n.t("ht_mov_free")}</Text>
);

const styles = StyleSheet.create({
  free: { fontSize: HTFontSizes.level6, fontWeight: "bold", textTransform: "uppercase" },
});
