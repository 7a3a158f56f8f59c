/*
 * Lays a round panel over a product's picture while useFlurraDealIsLocked says that the deal is
 * locked, and draws nothing otherwise. The size picks one row of measures from two tables, and
 * these set the ring, the lock, the countdown and the prices. The countdown runs to the same start
 * time that the lock check is given. Touches pass through the panel, so what lies beneath it can
 * still be pressed.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Price } from "../../../kit/Price";
import { Text } from "../../../kit/Text";
import { Timer } from "../../../kit/Timer";
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { currentPrice } from "../../../utils/currentPrice";
import { useFlurraDealIsLocked } from "../../useFlurraDealIsLocked";

export interface LockedDealProps {
  /** Over the picture of a product's page, of a tile, or of a tile in a row. */
  size?: "full" | "small" | "carousel";
  /**
   * Goes both to the check for the lock and to the countdown as its expiry, so the two work from
   * one moment.
   */
  dealStarts?: string;
  /**
   * Goes only to the check for the lock, as does net; neither is drawn.
   */
  gross?: number;
  net?: number;
  price?: number;
  /**
   * Null, missing or zero means that there is no second, struck-through price.
   */
  salePrice?: number | null;
}

/**
 * Measures for each size, all in layout units. A ring without a number takes its width from the
 * screen instead. The field least is the smallest width of the box around the digits, so that
 * narrow digits don't make it shrink. A new size needs a row here and an entry in locks.
 */
const sizes = {
  full: {
    ring: undefined,
    border: 4,
    gap: 16,
    timer: 40,
    digits: 32,
    least: 38,
    price: 19,
    unit: 14,
    old: 16,
    oldUnit: 10,
  },
  small: {
    ring: 148,
    border: 2,
    gap: 16,
    timer: 14,
    digits: 19,
    least: 24,
    price: 16,
    unit: 12,
    old: 12,
    oldUnit: 9,
  },
  carousel: {
    ring: 100,
    border: 1.5,
    gap: 4,
    timer: 8,
    digits: 14,
    least: 16,
    price: 12,
    unit: 10,
    old: 10,
    oldUnit: 8,
  },
};
/**
 * The side of the square lock picture. Zero leaves the picture out, and with it the gap between
 * the lock and the countdown.
 */
const locks = { full: 0, small: 34, carousel: 28 };

/** Covers a product's picture until its deal begins: how long that is, and what it will cost. */
export function LockedDeal({ size = "full", dealStarts, gross, net, price, salePrice }: LockedDealProps) {
  // Has to stay above the early return, as hooks must run in the same order each time the
  // component is drawn.
  const isLocked = useFlurraDealIsLocked(dealStarts, gross, net);
  if (!isLocked) return null;
  const { icons } = ThemeManager;
  const look = sizes[size];
  // Only the full size gets here without a number: on a screen 390 wide its ring is 390 - 32 = 358
  // across.
  const ring = look.ring ?? ThemeManager.metrics.screenWidth() - 32;
  const lock = locks[size];
  // The large price is what currentPrice makes of both prices. The struck-through one needs both
  // to be set and not zero: 100 with a sale price of 80 shows 100 crossed out below, while 100
  // with null shows no second line.
  return (
    <View pointerEvents="none" style={styles.cover}>
      <View style={[styles.ring, { width: ring, borderWidth: look.border }]}>
        {lock ? <Image source={icons.lockBlack()} style={{ width: lock, height: lock }} /> : null}
        <View style={[styles.time, { marginTop: lock ? look.gap : 0 }]}>
          <Image
            source={icons.dealTimer()}
            style={[styles.timer, { width: look.timer, height: look.timer }]}
          />
          <Timer
            expiry={dealStarts}
            only2Units
            digitsOnly
            textStyle={[styles.digits, { fontSize: look.digits }]}
            digitsWrapperStyle={{ minWidth: look.least }}
          />
        </View>
        <View style={styles.prices}>
          <Price
            price={currentPrice(price, salePrice)}
            style={[styles.price, { fontSize: look.price }]}
            currencyStyle={[styles.unit, { fontSize: look.unit }]}
          />
          {salePrice && price ? (
            <Price
              price={price}
              style={[styles.oldPrice, { fontSize: look.old }]}
              currencyStyle={{ fontSize: look.oldUnit }}
            />
          ) : null}
        </View>
      </View>
      <View style={styles.tag}>
        <Text style={styles.tagText}>{I18n.t("flurra_deal")}</Text>
      </View>
    </View>
  );
}

/**
 * A ratio of 1 with a radius far above half the width makes the ring a circle. Its greatest height
 * keeps it within the picture that the cover fills. The tag is placed against the cover, not the
 * ring, so it stays in the corner for each size.
 */
const styles = StyleSheet.create({
  cover: {
    ...fill,
    zIndex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: () => ThemeManager.colors.lightGrayColor(0.8),
  },
  tag: {
    position: "absolute",
    top: 12,
    start: 12,
    height: 20,
    justifyContent: "center",
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: "$charcoalGreyColor",
  },
  tagText: { fontSize: 12, fontWeight: "bold", color: "$whiteColor" },
  ring: {
    aspectRatio: 1,
    maxHeight: "100%",
    alignItems: "center",
    justifyContent: "center",
    borderColor: "$charcoalGreyColor",
    borderRadius: 1000,
  },
  time: { flexDirection: "row", alignItems: "center", gap: 6 },
  timer: { tintColor: "$charcoalGreyColor" },
  digits: { fontWeight: "bold", color: "$charcoalGreyColor" },
  prices: { alignItems: "center", marginTop: 8 },
  price: { fontWeight: "bold", color: "$charcoalGreyColor" },
  unit: { fontWeight: "normal" },
  oldPrice: { color: "$charcoalGreyColor", textDecorationLine: "line-through" },
});
