/*
 * Splits a hyphenated phone number into a fixed dial code, an area code and the rest, and joins
 * them again whenever one of the two editable boxes changes. The boxes are local state, filled
 * from the phone prop at first and again when another number comes in. What is typed passes
 * through toLatinDigits before it is kept or handed on.
 */
import { useState } from "react";
import { I18nManager, View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { FormUtils } from "../../../src/kit/FormUtils";
import { Text } from "../../../src/kit/Text";
import { TextInput } from "../../../src/kit/TextInput";
import { useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

interface HTMobileInputProps {
  /** Dial code, area code and number, joined by hyphens. */
  phone?: string;
  /**
   * Hides the visible heading only; the boxes keep their accessibility labels.
   */
  hideLabel?: boolean;
  /** Gets the whole number after each change. */
  onChange: (phone: string) => void;
}

/** A number without hyphens, or with one alone, has no area code of its own. */
function partsOf(phone = "") {
  // "971-50-7654321" gives 971, 50 and 7654321. Hyphens after the second stay in the number, so
  // "971-4-50-1" ends in "50-1".
  const parts = phone.split("-");
  // Taking the dial code out shortens the list that the next line measures: "971-50" leaves one
  // part, which stays the number instead of becoming an area code.
  const dialCode = parts.length > 1 ? parts.shift() : "";
  const areaCode = parts.length > 1 ? parts.shift() : "";
  return { dialCode, areaCode, mobileNumber: parts.join("-") };
}

/** A mobile number in three boxes. Whether it is one, the server says. */
export function HTMobileInput({ phone, hideLabel = false, onChange }: HTMobileInputProps) {
  const homeDialCode = useAppSelector(({ settings }) => settings.country.dialCode);
  const isArabic = useAppSelector(({ customer }) => customer.languageCode === "ar");
  // The last phone prop that went into the boxes, kept to tell a new number from a mere render.
  const [shownPhone, setShownPhone] = useState(phone);
  const [parts, setParts] = useState(() => partsOf(phone));
  // Setting state while rendering swaps the boxes before the old number is drawn again.
  // Remembering the phone ends the repetition, and an empty one leaves the boxes as they are.
  if (phone && phone !== shownPhone) {
    setShownPhone(phone);
    setParts(partsOf(phone));
  }
  // Worked out on each render and not put into parts, so a number without a dial code follows the
  // country in the settings.
  const dialCode = parts.dialCode || homeDialCode;

  const edit = (change: Partial<typeof parts>) => {
    // The parent gets the number from next, because parts doesn't change until the next render. An
    // empty area code keeps its place: dial code +971 and number 9 give "+971--9".
    const next = { ...parts, ...change };
    setParts(next);
    onChange([dialCode, next.areaCode, next.mobileNumber].join("-"));
  };
  const look = [styles.box, isArabic && styles.arabic];
  return (
    <View>
      {hideLabel ? null : <Text style={styles.label}>{I18n.t("ht_profile_mobile_number")}</Text>}
      <View style={styles.row}>
        <TextInput
          accessibilityLabel={I18n.t("ht_profile_dial_code")}
          editable={false}
          value={dialCode}
          style={[look, styles.fixed]}
        />
        <TextInput
          accessibilityLabel={I18n.t("ht_profile_area_code")}
          value={parts.areaCode}
          onChangeText={(text) => edit({ areaCode: FormUtils.toLatinDigits(text) })}
          style={look}
        />
        <TextInput
          accessibilityLabel={I18n.t("ht_profile_mobile_number")}
          value={parts.mobileNumber}
          onChangeText={(text) => edit({ mobileNumber: FormUtils.toLatinDigits(text) })}
          style={[look, styles.number]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: HTSpacing.level3, color: HTColors.fontSecondary, fontSize: HTFontSizes.level6 },
  /** Numbers run from left to right in every language. */
  row: {
    // React Native turns a row around in a right-to-left layout, so reversing it there puts the
    // dial code back on the left.
    flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"),
    flexWrap: "wrap",
    alignSelf: "center",
    gap: HTSpacing.level4,
    width: "$screenWidth - 28",
  },
  box: {
    flex: 1,
    minWidth: "45 * $textScale",
    height: 48,
    paddingHorizontal: HTSpacing.level5,
    borderWidth: 1,
    borderColor: HTColors.indicatorBackground,
    borderRadius: HTSpacing.level4,
    color: HTColors.fontPrimary,
    fontSize: HTFontSizes.level8,
    textAlign: "left",
    writingDirection: "ltr",
  },
  arabic: { textAlign: "right" },
  fixed: { backgroundColor: HTColors.backgroundCanvas, color: HTColors.fontSecondary },
  number: { flex: 2, minWidth: "85 * $textScale" },
});
