/*
 * Draws a fee with its label on the left and its amounts on the right, and an explanation that
 * unfolds below. The amount charged is worked out here from the fee and its discount, and it
 * decides between a price and the word for free. One open state drives both the icon and the
 * tooltip.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { CollapsibleTooltip } from "./CollapsibleTooltip";
import { InfoIcon } from "./InfoIcon";
import { styles as shared } from "./styles";

interface FeeLineProps {
  label: string;
  /** How far it is. */
  range?: string;
  /** What the fee is for, with mark-up. */
  info?: string;
  fee: number;
  /** What the customer is let off, with or without a minus. */
  discount?: number;
  /**
   * Adds the bolt and colours the charged price; the word for free keeps its own style.
   */
  isHighlighted?: boolean;
}

/** A fee as it is charged, beside the full one where that is higher. A press explains it. */
export function FeeLine({ label, range, info, fee, discount = 0, isHighlighted = false }: FeeLineProps) {
  // Passed on the other way round, as `collapsed`. Without `info` the label cannot be pressed and
  // claims no expanded state, so this stays false.
  const [isOpen, setOpen] = useState(false);
  // The sign of the discount does not matter: a fee of 20 with 5 or -5 let off is charged at 15,
  // with the 20 struck through beside it. A fee of 10 with 10 let off reads as free next to a
  // struck 10, while a fee that was 0 to begin with reads as free alone.
  const charged = fee - Math.abs(discount);
  const isLower = charged < fee;
  return (
    <View>
      <View style={shared.line}>
        <Touchable
          accessibilityLabel={undefined}
          aria-expanded={info ? isOpen : undefined}
          disabled={!info}
          onPress={() => setOpen(!isOpen)}
          style={styles.label}
        >
          <Text style={shared.label}>{label}</Text>
          {range ? <Text style={styles.range}>{range}</Text> : null}
          <InfoIcon tooltipText={info} collapsed={!isOpen} />
        </Touchable>
        <View style={shared.amounts}>
          {isHighlighted ? <Image source={ThemeManager.icons.foodBolt()} style={styles.bolt} /> : null}
          {isLower ? <Price price={fee} style={shared.struck} /> : null}
          {charged === 0 ? (
            <Text style={[shared.free, isLower && shared.given]}>{I18n.t("free")}</Text>
          ) : (
            <Price price={charged} style={[shared.amount, isHighlighted && styles.highlighted]} />
          )}
        </View>
      </View>
      <CollapsibleTooltip htmlText={info} collapsed={!isOpen} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 6 },
  range: { fontSize: "$appFontSubhead", color: "$foodBlueColor" },
  bolt: { width: 14, height: 14 },
  highlighted: { fontWeight: "bold", color: "$darkYellowColor" },
});
