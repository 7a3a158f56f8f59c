/*
 * Writes a card's points and their worth in money as one nested text, so that the whole wraps like
 * a single sentence.
 */
import type { StyleProp, TextStyle } from "react-native";
import { getFormattedPrice } from "../../../src/i18n/getFormattedPrice";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { amountOf } from "../../../src/utils/amountOf";
import type { FoodAdcbCard } from "../FoodCheckoutService";

interface TouchPointsProps {
  /**
   * Points are written without currency or decimals, the balance with both: 12000 and 120 give
   * "12,000" and "AED 120.00".
   */
  card: FoodAdcbCard;
  /**
   * Also repeated on both numbers, where numberStyle comes later and wins.
   */
  style?: StyleProp<TextStyle>;
  /** Of the numbers. */
  numberStyle?: StyleProp<TextStyle>;
}

/** "12,000 TouchPoints (AED 120.00)" */
export const TouchPoints = ({ card, style, numberStyle }: TouchPointsProps) => (
  <Text style={style}>
    <Text style={[style, numberStyle]}>
      {getFormattedPrice(amountOf(card.touchPoints), "", 0, true).trim()}
    </Text>
    {` ${I18n.t("food_touchpoints")} (`}
    <Text style={[style, numberStyle]}>{getFormattedPrice(amountOf(card.balance), I18n.t("food_aed"))}</Text>
    {")"}
  </Text>
);
