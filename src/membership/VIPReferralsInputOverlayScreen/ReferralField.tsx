/*
 * Shows a referral code in one of two forms, depending on whether the server has judged it.
 * Without a verdict there is a text field with a button to apply; with one, the code is fixed text
 * beside a tick or an error icon, with a button to edit. The code and verdict belong to the hook
 * that supplies the props, and a message can stand below either form.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { toSentenceCase } from "../../utils/toSentenceCase";
import type { useReferralCode } from "./useReferralCode";

/**
 * Taken from the hook's return type, so a change to the hook shows up here as a type error.
 */
type Props = Pick<
  ReturnType<typeof useReferralCode>,
  "code" | "isValid" | "message" | "apply" | "type" | "edit"
>;

/** The field for the code, or the code with the server's word on it. */
export function ReferralField({ code, isValid, message, apply, type, edit }: Props) {
  // Tells a field that came back through the edit button from one shown at first. Focus is taken
  // only in the former case, so opening the sheet doesn't bring up the keyboard by itself.
  const [isEdited, setEdited] = useState(false);
  const { checkCircle, cancellationError } = ThemeManager.icons;
  return (
    <View style={styles.block}>
      {isValid === undefined ? (
        <View style={styles.box}>
          <TextInput
            value={code}
            onChangeText={type}
            accessibilityLabel={I18n.t("referral_placeholder")}
            placeholder={I18n.t("referral_placeholder")}
            autoCapitalize="characters"
            autoCorrect={false}
            autoFocus={isEdited}
            style={styles.input}
          />
          <Button
            title={toSentenceCase(I18n.t("apply"))}
            disabled={!code}
            onPress={apply}
            style={styles.action}
            textStyle={[styles.link, !code && styles.off]}
          />
        </View>
      ) : (
        <View style={[styles.box, isValid ? styles.accepted : styles.rejected]}>
          <Text allowFontScaling numberOfLines={1} style={styles.code}>
            {code}
          </Text>
          <Image source={(isValid ? checkCircle : cancellationError)()} style={styles.icon} />
          <Button
            title={I18n.t("edit")}
            onPress={() => {
              // Both updates land in one render, so the text field is mounted with autoFocus
              // already true. The flag is read on mounting and would have no effect if it came
              // later.
              setEdited(true);
              edit();
            }}
            style={styles.action}
            textStyle={styles.link}
          />
        </View>
      )}
      {message ? (
        <Text
          allowFontScaling
          accessibilityLiveRegion="polite"
          style={[styles.message, isValid && styles.goodMessage]}
        >
          {message}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Messages are red unless the code is valid, so a word from the server without a verdict also
 * appears in red under the open field.
 */
const styles = StyleSheet.create({
  block: { gap: 6 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey2",
  },
  accepted: { borderColor: "#DFF1DA", backgroundColor: "#DFF1DA" },
  rejected: { borderColor: "$redColor" },
  input: { flex: 1, minHeight: 46, borderWidth: 0, outlineStyle: "solid", outlineWidth: 0 },
  code: { flexShrink: 1, fontSize: 16, fontWeight: "bold" },
  icon: { width: 18, height: 18 },
  action: { minHeight: 44, justifyContent: "center", marginStart: "auto" },
  link: { fontSize: 14, fontWeight: "bold", color: "$blueColor" },
  off: { opacity: 0.4 },
  message: { fontSize: 12, lineHeight: 17, color: "$redColor" },
  goodMessage: { color: "$greenColor" },
});
