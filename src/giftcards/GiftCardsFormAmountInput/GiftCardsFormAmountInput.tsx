/*
 * Lets the customer pick an offered amount or type one, and writes the outcome to two form fields:
 * the amount, and a flag that says it was typed. The typed text is kept in local state, because
 * the amount field holds a number or nothing and can't carry a half-typed entry. Picking clears
 * the text and the flag; typing sets the flag and reads the text anew. The flag then decides which
 * control looks chosen and whether an error may show.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Touchable } from "../../kit/Touchable";
import { useFormField } from "../../kit/useFormField";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Props {
  /** Of the amount, which is a number or nothing. */
  id: string;
  /** Of the field that tells a typed amount from a picked one. */
  amountCustomizedId: string;
  /**
   * Each amount also serves as a React key, so no two may be equal.
   */
  amountOptions: readonly number[];
  /** As it is shown. */
  currencyCode: string;
}

/** Only a plain number is an amount. */
const readAmount = (text: string) => (/^\d+([.]\d{1,2})?$/.test(text) ? Number(text) : undefined);

/** What one card is worth: one of a few amounts, or the customer's own. */
export function GiftCardsFormAmountInput(props: Props) {
  const { id, amountCustomizedId, amountOptions, currencyCode } = props;
  const { value: amount, setValue, input, meta } = useFormField<number | undefined>(id);
  // Until the flag has a value, the amount counts as picked.
  const { value: isOwn = false, setValue: setOwn } = useFormField<boolean>(amountCustomizedId);
  const [text, setText] = useState("");

  // The text is cleared along with the flag; otherwise an old typed amount would stay in the input
  // beside the chosen pill.
  const pick = (option: number) => {
    setOwn(false);
    setText("");
    setValue(option);
  };
  const type = (typed: string) => {
    // Digits of other scripts become Latin first, since the \d in readAmount matches only 0 to 9.
    const own = FormUtils.toLatinDigits(typed).trim();
    setText(own);
    setOwn(true);
    // Read at every keystroke: "12" and "12.5" set numbers, while "12.", ".5", "12.345" and an
    // empty text set undefined. An earlier valid amount therefore never lingers behind text that
    // can't be read. Zero does pass here, as 0.
    setValue(readAmount(own));
  };
  // A picked amount shows no error. A typed one shows it as soon as there is text, but an empty
  // input shows it only once the field has been touched.
  const error = isOwn && (text !== "" || meta.touched) ? meta.error : undefined;
  return (
    <View style={styles.container}>
      <Text allowFontScaling style={styles.label}>
        {I18n.t("gc_amount")} <Text style={styles.unit}>({currencyCode})</Text>
      </Text>
      <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("gc_amount")} style={styles.pills}>
        {amountOptions.map((option) => {
          // Without the flag, typing 50 by hand would also mark the pill for 50.
          const isChosen = !isOwn && option === amount;
          return (
            <Touchable
              key={option}
              accessibilityRole="radio"
              accessibilityLabel={`${currencyCode} ${option}`}
              accessibilityState={{ checked: isChosen }}
              onPress={() => pick(option)}
              style={[styles.pill, isChosen && styles.chosen]}
            >
              <Text numberOfLines={1} style={[styles.amount, isChosen && styles.chosenAmount]}>
                {option}
              </Text>
            </Touchable>
          );
        })}
        <TextInput
          accessibilityLabel={I18n.t("gc_own_amount")}
          aria-invalid={error ? true : undefined}
          value={text}
          onChangeText={type}
          onFocus={() => input.onFocus()}
          onBlur={() => input.onBlur()}
          placeholder={I18n.t("gc_own_amount")}
          placeholderTextColor={ThemeManager.colors.steelColor()}
          keyboardType="decimal-pad"
          autoComplete="off"
          maxLength={9}
          style={[styles.pill, styles.own, isOwn && styles.chosen, isOwn && styles.chosenAmount]}
        />
      </View>
      {error ? (
        <Text allowFontScaling accessibilityLiveRegion="polite" style={styles.error}>
          {error}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The input takes the pill style first and then its own, so its height and widths win. At a text
 * scale of 1 that height is 20 + 10 = 30, level with the pills; at 1.5 it is 40.
 */
const styles = StyleSheet.create({
  container: { paddingHorizontal: 16 },
  label: { marginBottom: 10, fontSize: 15, fontWeight: "600" },
  unit: { fontSize: 15, fontWeight: "normal", color: "$steelColor" },
  pills: { flexDirection: "row", flexWrap: "wrap", gap: 9 },
  pill: {
    minWidth: 53,
    height: 30,
    paddingHorizontal: 6,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "#ECEEF4",
  },
  amount: { fontSize: 14 },
  own: {
    height: "20 * $textScale + 10",
    flexGrow: 1,
    flexBasis: 87,
    minWidth: 87,
    maxWidth: 150,
    fontSize: 14,
    textAlign: "center",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  chosen: { borderColor: "$accentColor", backgroundColor: "#EFF3FD" },
  chosenAmount: { fontWeight: "600", color: "$accentColor" },
  error: { marginTop: 8, textAlign: "right", fontSize: 10, color: "$redColor" },
});
