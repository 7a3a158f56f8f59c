import { useMemo } from "react";
import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import { toAmount } from "../../utils/toAmount";
import { Text } from "../Text";

const NO_BREAK_SPACE = "\u00a0";

export interface PriceProps {
  price: number | string | null | undefined;
  /** A sentence that holds the amount as its `price`. */
  localizationId?: string;
  style?: StyleProp<TextStyle>;
  currencyStyle?: StyleProp<TextStyle>;
  precision?: number;
  hideCurrency?: boolean;
  /** Whole amounts go without their decimals. */
  isCompact?: boolean;
  /** One line, in smaller letters where there is little room. */
  adjustsFontSizeToFit?: boolean;
  /** Grows with the system's text size, as the words beside a total do. */
  allowFontScaling?: boolean;
}

/** An amount of money in the country's currency. One that the server didn't say is a dash: it isn't 0. */
export function Price(props: PriceProps) {
  const { price, localizationId, style, currencyStyle, precision = 2, isCompact = false } = props;
  const { hideCurrency, adjustsFontSizeToFit, allowFontScaling } = props;
  const currency = useAppSelector((state) => state.settings.country.currencyName);
  const formatted = useMemo(() => {
    const amount = toAmount(price);
    if (amount === undefined) return undefined;
    return getFormattedPrice(amount, currency, precision, isCompact && Number.isInteger(amount));
  }, [price, currency, precision, isCompact]);

  if (formatted === undefined) {
    return localizationId ? null : (
      <Text allowFontScaling={allowFontScaling} style={style}>
        –
      </Text>
    );
  }
  if (localizationId) {
    return (
      <Text allowFontScaling={allowFontScaling} style={style}>
        {I18n.t(localizationId, { price: formatted })}
      </Text>
    );
  }

  const isStruck = StyleSheet.flatten(style)?.textDecorationLine === "line-through";
  // The currency may have a style of its own.
  const unit = I18n.isRTL() ? NO_BREAK_SPACE + currency : currency + NO_BREAK_SPACE;
  const [before, after] = formatted.split(unit);
  return (
    <Text
      // Nobody hears a line through an amount.
      accessibilityLabel={isStruck ? I18n.t("price_before", { price: formatted }) : undefined}
      allowFontScaling={allowFontScaling}
      style={style}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      numberOfLines={adjustsFontSizeToFit ? 1 : undefined}
    >
      {before}
      {hideCurrency ? null : (
        <Text allowFontScaling={allowFontScaling} style={[style, currencyStyle]}>
          {unit}
        </Text>
      )}
      {after}
    </Text>
  );
}
