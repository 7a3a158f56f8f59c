/*
 * Draws the shipping methods as a group of radio rows, of which the one whose code equals the
 * given choice is selected. It holds no state: a tap reports a code, or nothing for the row
 * already chosen, and the selection moves when the parent passes a new code. The price difference
 * stands beside the text or, with large fonts, under the description.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { ShippingMethodOption } from "../CheckoutData";
import { ExtraPrice } from "../ExtraPrice";
import { styles } from "../styles";

export interface ShippingMethodProps {
  /**
   * May be null or missing; both draw nothing, like an empty list.
   */
  validShippingMethods?: readonly ShippingMethodOption[] | null;
  /** The code of the chosen one. */
  shippingMethod?: string;
  /** Without a code where the customer takes the choice back. */
  onChange: (code?: string) => void;
}

/** The ways in which the order can be sent. */
export function ShippingMethod({ validShippingMethods, shippingMethod, onChange }: ShippingMethodProps) {
  const options = present(validShippingMethods);
  if (options.length === 0) return null;
  /** Large words need the whole row. */
  const isPriceBelow = ThemeManager.metrics.textScale() > 1.4;
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("shipping_method")} style={styles.card}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("shipping_method")}
      </Text>
      {options.map(({ code, name, description, priceDifference }) => {
        // With no method chosen yet, shippingMethod is undefined and no row with a code is
        // selected.
        const isChosen = code === shippingMethod;
        // Made once and put in one of two places, so it can't show up twice: as the row's child up
        // to a text scale of 1.4, or inside the note above that, say at 1.5.
        const price = <ExtraPrice price={priceDifference} />;
        return (
          <RadioRow
            key={code}
            title={name}
            note={
              isPriceBelow ? (
                <>
                  {description ? (
                    <Text allowFontScaling style={styles.note}>
                      {description}
                    </Text>
                  ) : null}
                  {price}
                </>
              ) : (
                description
              )
            }
            icon={
              <Image
                source={ThemeManager.icons.shippingMethod(code)}
                resizeMode="contain"
                style={styles.icon}
              />
            }
            isSelected={isChosen}
            onPress={() => onChange(isChosen ? undefined : code)}
          >
            {isPriceBelow ? null : price}
          </RadioRow>
        );
      })}
    </View>
  );
}
