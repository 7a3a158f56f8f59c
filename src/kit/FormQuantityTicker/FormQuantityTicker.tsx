/*
 * Shows a quantity between a minus and a plus button and writes the changed number to the form
 * field at the given path. Both buttons come from one local helper, which receives the number to
 * write and whether that step is barred. The limits apply to presses only: a value beyond them is
 * shown as it is until a button changes it.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image, type ImageSource } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { useFormField } from "../useFormField";

export interface FormQuantityTickerProps {
  /** The path of the quantity in the form's values. */
  id: string;
  /**
   * Without it plus has no upper bound.
   */
  maxQuantity?: number;
  style?: StyleProp<ViewStyle>;
}

export function FormQuantityTicker({
  id,
  maxQuantity = Number.POSITIVE_INFINITY,
  style,
}: FormQuantityTickerProps) {
  const { value, setValue } = useFormField<number>(id);
  // An absent value shows as 1 but is not written to the form; the first plus writes 2. Number
  // also turns a text such as "3" into a number, without which adding 1 would give "31".
  const quantity = Number(value ?? 1);
  const { minus, plus } = ThemeManager.icons;
  const button = (label: string, icon: ImageSource, next: number, isAtLimit: boolean) => (
    <Touchable
      accessibilityLabel={label}
      onPress={() => {
        // With a quantity of 5 and a maximum of 3, plus is barred while minus writes 4.
        if (!isAtLimit) setValue(next);
      }}
      style={styles.button}
    >
      <Image
        source={icon}
        style={[styles.icon, isAtLimit && { tintColor: ThemeManager.colors.zarnGrey3() }]}
      />
    </Touchable>
  );
  return (
    <View style={[styles.row, style]}>
      <Text allowFontScaling style={[ThemeManager.styles.semiboldTextStyle(), styles.label]}>
        {I18n.t("quantity")}
      </Text>
      <View style={styles.box}>
        {button(I18n.t("quantity_less"), minus(), quantity - 1, quantity <= 1)}
        <Text
          allowFontScaling
          accessibilityLiveRegion="polite"
          style={[ThemeManager.styles.semiboldTextStyle(), styles.quantity]}
        >
          {quantity}
        </Text>
        {button(I18n.t("quantity_more"), plus(), quantity + 1, quantity >= maxQuantity)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", marginHorizontal: 16 },
  label: { fontSize: "$increasedBaseFont", marginEnd: 16 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    width: 118,
    height: 38,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 8,
  },
  button: { width: 50, height: "100%", alignItems: "center", justifyContent: "center" },
  icon: { width: 12, height: 12 },
  quantity: { flex: 1, textAlign: "center", fontSize: "$increasedMediumFont" },
});
