/*
 * Draws the current price in bold and, if there is one, an older price struck through beside it.
 * Without a usable current price the whole row is left out, the older price included. The caller
 * decides which price is which; the two are not compared here.
 */
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Price } from "../../../../src/kit/Price";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { isAmount } from "../../../../src/utils/isAmount";

interface Props {
  offerPrice?: number;
  /**
   * Missing or 0 means no struck price. With an offer of 6 and 8 here, the row reads 6 and then 8
   * struck through.
   */
  strikedPrice?: number;
  offerPriceStyle?: StyleProp<TextStyle>;
  strikedPriceStyle?: StyleProp<TextStyle>;
  hideStrikedCurrency?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a product costs, and what it did before. */
export const InstantPriceDiscounted = (props: Props) =>
  // Nobody is told that something costs nothing because its price is missing.
  isAmount(props.offerPrice) ? (
    <View style={[styles.row, props.style]}>
      <Price
        price={props.offerPrice}
        style={[styles.offer, props.offerPriceStyle]}
        currencyStyle={styles.currency}
      />
      {props.strikedPrice ? (
        <Price
          price={props.strikedPrice}
          hideCurrency={props.hideStrikedCurrency}
          style={[styles.struck, props.strikedPriceStyle]}
        />
      ) : null}
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    // A function, so the platform is read when the style is asked for and not when the module
    // loads.
    alignItems: () => (Platform.OS === "ios" ? "baseline" : "center"),
    columnGap: 6,
  },
  offer: { fontWeight: "bold", color: "$instantCTAColor" },
  currency: { fontWeight: "normal" },
  struck: { textDecorationLine: "line-through", color: "$steelColor" },
});
