import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { DealTag } from "../DealTag";
import type { CatalogHit } from "./CatalogHit";
import { Badge } from "./parts";

/** What a tile says over its picture: that somebody pays for the place, that it is a deal, or that others buy it. */
export function HitBadge({ item }: { item: CatalogHit }) {
  const { is_ad, deal_tag, is_bestseller } = item;
  if (is_ad) {
    const { defaultTagTextColor, defaultTagColor } = ThemeManager.colors;
    return (
      <Badge
        text={I18n.t("product_ad")}
        color={defaultTagTextColor()}
        background={defaultTagColor()}
        style={styles.badge}
      />
    );
  }
  if (deal_tag?.text) return <DealTag dealTag={deal_tag} style={styles.deal} />;
  return is_bestseller ? <Badge text={I18n.t("product_bestseller")} style={styles.badge} /> : null;
}

const styles = StyleSheet.create({
  badge: { position: "absolute", top: 8, start: 8, maxWidth: "66%" },
  /** It hangs from the picture's edge. */
  deal: { position: "absolute", top: 0, start: 12, maxWidth: "66%" },
});
