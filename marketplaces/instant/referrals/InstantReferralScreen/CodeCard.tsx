/*
 * Shows the customer's referral code with a button to copy it and one to share it. A single
 * condition, isUsable, decides whether the code is readable and selectable and whether the buttons
 * work, so the three can't disagree. Copying goes to the platform's clipboard and is reported to
 * the parent, which shows the notice; sharing hands message, shop address and code to the
 * platform.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import config from "../../../../src/api/altConfig";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import type { InstantReferralDetails } from "../InstantReferralsService";

interface Props {
  code: InstantReferralDetails["referralCodeComponent"];
  /**
   * Called once the code has been handed to the clipboard.
   */
  onCopy: () => void;
}

/**
 * A fixed nine signs, whatever the length of the real code, so the mask tells nothing about it.
 */
const hidden = "✱".repeat(9);

/** The customer's own code, to be handed on. */
export function CodeCard({ code = {}, onCopy }: Props) {
  // The defaults step in for undefined values, so a missing component is drawn as a card with a
  // hidden code.
  const { title, referralCode = "", isEnabled, errorMsg, shareMsg: message = "" } = code;
  // Both conditions must hold, and a missing isEnabled counts as no. { referralCode: "LAYLA1",
  // isEnabled: false } shows the mask and disables both buttons, and so does an enabled but empty
  // code.
  const isUsable = isEnabled === true && referralCode !== "";
  const copy = () => {
    platform.clipboard.setString(referralCode);
    onCopy();
    AnalyticsZAT.track("copy_ref");
  };
  // A rejected share is dropped without a message to the customer. The event is tracked as soon as
  // sharing is asked for, so it doesn't tell whether anything was sent.
  const share = () => {
    platform.sharing
      .open({ message, url: config.instantShareUrl, title: referralCode })
      .catch(() => undefined);
    AnalyticsZAT.track("share_ref");
  };
  // The hint below the card depends on errorMsg alone, so it can also appear beside a usable code.
  return (
    <View style={styles.frame}>
      <View style={styles.card}>
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
        <View style={styles.row}>
          <Text selectable={isUsable} style={styles.code}>
            {isUsable ? leftToRight(referralCode) : hidden}
          </Text>
          <Touchable
            accessibilityLabel={I18n.t("instant_copy_referral_code")}
            disabled={!isUsable}
            onPress={copy}
            style={[styles.copy, !isUsable && styles.dimmed]}
          >
            <Image source={ThemeManager.icons.copyIcon()} style={styles.icon} />
          </Touchable>
        </View>
        <PrimaryButton
          title={I18n.t("share").toUpperCase()}
          disabled={!isUsable}
          onPress={share}
          style={styles.share}
        />
      </View>
      {errorMsg ? (
        <View style={styles.hint}>
          <Image source={ThemeManager.icons.instantAlertBlue()} style={styles.icon} />
          <Text allowFontScaling style={styles.hintText}>
            {errorMsg}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 8 },
  card: { gap: 12, padding: 16, borderRadius: 14, backgroundColor: "$whiteColor" },
  title: { fontSize: 14, color: "$instantGrayColor" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 52,
    paddingStart: 14,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 10,
    borderColor: "$instantPrimaryColor",
    backgroundColor: "$instantFadedBlueColor",
  },
  code: { flex: 1, fontSize: 20, fontWeight: "bold", letterSpacing: 1, color: "$instantCTAColor" },
  copy: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  dimmed: { opacity: 0.35 },
  icon: { width: 18, height: 18 },
  share: { minHeight: 48, borderRadius: 10 },
  hint: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 10,
    borderRadius: 10,
    backgroundColor: "#EAF2FE",
  },
  hintText: { flex: 1, fontSize: 13, lineHeight: 18, color: "$instantCTAColor" },
});
