/*
 * Draws up to two notes for an offer, a warning about stock and a picture for prepayment, each on
 * its own condition. Without either it adds nothing to the layout, as a fragment has no box.
 */
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { ProductFlag } from "../../../kit/ProductFlag";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { OfferData } from "../../ProductDetailData";

/** That little is left, and that it has to be paid ahead. */
export function OfferNotes({ offer }: { offer: Pick<OfferData, "messages" | "flags"> }) {
  // A missing list of messages, a missing warning and an empty text all come out the same: no
  // note.
  const stockWarning = offer.messages?.stockWarning?.message;
  return (
    <>
      {stockWarning ? (
        <Text allowFontScaling style={styles.stockWarning}>
          {stockWarning}
        </Text>
      ) : null}
      {ProductFlag.isPrepaid(offer.flags) ? (
        <Image
          source={ThemeManager.images.prepaid()}
          accessibilityLabel={I18n.t("prepaid_only")}
          style={styles.prepaid}
        />
      ) : null}
    </>
  );
}

/**
 * The picture holds no text that a screen reader could read, which is why it carries a label
 * above.
 */
const styles = StyleSheet.create({
  stockWarning: { fontSize: 14, color: "$redColor" },
  prepaid: { width: 24, height: 24 },
});
