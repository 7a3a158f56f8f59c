/*
 * Draws the two price fields of a card, with the currency in front of each. The texts belong to
 * the parent: a key press is cleaned by read and reported as a whole new price, and the parent
 * passes it back in. Only the question of which fields have been left is kept here, and it decides
 * when an error may be seen.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { inputSettings } from "../../../kit/FormUtils";
import { Text } from "../../../kit/Text";
import { TextInput } from "../../../kit/TextInput";
import { useAppSelector } from "../../../store/AppHooks";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { type PriceTexts, priceErrors } from "../priceErrors";

interface Props {
  price: PriceTexts;
  onChange: (price: PriceTexts) => void;
}

/**
 * Placeholders only; they never become part of the price.
 */
const examples = { min: "10", max: "500" };

export function CardPrice({ price, onChange }: Props) {
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // A field is marked when it loses focus and stays marked, so its error does not show during the
  // first typing but follows each key press after that.
  const [checked, setChecked] = useState<{ min?: boolean; max?: boolean }>({});
  // Worked out anew on each render from both texts, so there is no stored error that could grow
  // stale.
  const errors = priceErrors(price);
  const { read, style } = inputSettings("phone-pad");
  // A plain function and not a component. A component defined in here would be a new type on each
  // render, and its input would be mounted again and lose focus while typing.
  const field = (name: "min" | "max") => {
    const error = checked[name] ? errors[name] : undefined;
    return (
      <View style={styles.field}>
        <View style={[styles.box, error ? styles.wrong : null]}>
          <Text style={styles.currency}>{currency}</Text>
          <TextInput
            accessibilityLabel={I18n.t(name)}
            aria-invalid={error ? true : undefined}
            value={price[name] ?? ""}
            placeholder={examples[name]}
            placeholderTextColor={ThemeManager.colors.steelColor()}
            keyboardType="phone-pad"
            autoComplete="off"
            onChangeText={(text) => onChange({ ...price, [name]: read(text) })}
            onBlur={() => setChecked({ ...checked, [name]: true })}
            style={[styles.input, style]}
          />
        </View>
        {error ? <Text style={styles.error}>{error}</Text> : null}
      </View>
    );
  };
  return (
    <View style={styles.fields}>
      {field("min")}
      <Text style={styles.to}>{I18n.t("to")}</Text>
      {field("max")}
    </View>
  );
}

/**
 * The box is 44 high with a border of 1 on each side, which leaves 42 for the input. The word
 * between the fields has a line height of 44 to stand level with the boxes, even when an error
 * appears below one.
 */
const styles = StyleSheet.create({
  fields: { flexDirection: "row", gap: 10 },
  field: { flex: 1 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "#DADCE3",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  wrong: { borderColor: "$redColor" },
  currency: { marginEnd: 8, fontSize: 13, color: "$steelColor" },
  input: { flex: 1, minWidth: 0, height: 42 },
  to: { lineHeight: 44 },
  error: { marginTop: 4, fontSize: 12, color: "$redColor" },
});
