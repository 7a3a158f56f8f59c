/*
 * Asks one yes-or-no question in either of two looks, chosen by the marketplace. The answer lives
 * with the caller: it comes in through input.value, and a press goes out through input.onChange as
 * 1 or 0. Both looks share the same reading of the value, so a saved boolean shows as selected
 * just as a number does.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import type { FieldBinding } from "../../kit/FieldBinding";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/** Anything else is no answer yet. */
export type YesNo = boolean | number | "" | undefined;

interface Props {
  title?: string;
  /**
   * Just these two members are needed, so a caller without a form can pass a plain object.
   */
  input: Pick<FieldBinding<YesNo>["input"], "value" | "onChange">;
  style?: StyleProp<ViewStyle>;
}

/**
 * The comparisons are strict on purpose of the empty value: with a loose one, "" would equal 0 and
 * an unanswered question would show No as chosen.
 */
const isYes = (value: YesNo) => value === 1 || value === true;
const isNo = (value: YesNo) => value === 0 || value === false;

/** Yes or no, kept as 1 or 0; for the `<Field>` of a form, or by itself. */
export function YesNoQuestionField({ title, input, style }: Props) {
  const { value, onChange } = input;
  // This look puts Yes first, while the pills below start with No.
  if (Marketplace.isDaily()) {
    return (
      <View style={style}>
        <Text style={styles.dailyTitle}>{title}</Text>
        <View role="radiogroup" aria-label={title} style={styles.answers}>
          <RadioRow isSelected={isYes(value)} title={I18n.t("yes")} onPress={() => onChange(1)} />
          <RadioRow isSelected={isNo(value)} title={I18n.t("no")} onPress={() => onChange(0)} />
        </View>
      </View>
    );
  }
  const { review, reviewWhite, reviewRedEmpty } = ThemeManager.icons;
  const { redColor, accentColor } = ThemeManager.colors;
  // The colour serves twice: as border and text while the pill is unselected, and as the fill
  // under white text once it is selected.
  const pill = (key: "yes" | "no", isSelected: boolean, color: string, answer: 0 | 1) => {
    // Unselected pills have an icon each. Selected ones share the white icon, which is turned by
    // 180 degrees for No; the red icon must not be turned as well.
    const own = key === "yes" ? review() : reviewRedEmpty();
    return (
      <Button
        title={I18n.t(key)}
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={() => onChange(answer)}
        renderBefore={() => (
          <Image
            source={isSelected ? reviewWhite() : own}
            style={[styles.icon, isSelected && key === "no" && styles.upsideDown]}
          />
        )}
        style={[styles.pill, { borderColor: color }, isSelected && { backgroundColor: color }]}
        textStyle={[styles.pillText, { color: isSelected ? ThemeManager.colors.whiteColor() : color }]}
      />
    );
  };
  return (
    <View style={style}>
      <Text style={styles.title}>{title}</Text>
      <View role="radiogroup" aria-label={title} style={styles.answers}>
        {pill("no", isNo(value), redColor(), 0)}
        {pill("yes", isYes(value), accentColor(), 1)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 19, lineHeight: 26, fontWeight: "bold" },
  dailyTitle: { fontSize: 14, fontWeight: "bold" },
  answers: { flexDirection: "row", gap: 12, marginTop: 12 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 22,
    borderWidth: 1,
    borderRadius: 22,
  },
  pillText: { fontSize: 14, fontWeight: "bold" },
  icon: { width: 18, height: 18 },
  upsideDown: { transform: [{ rotate: "180deg" }] },
});
