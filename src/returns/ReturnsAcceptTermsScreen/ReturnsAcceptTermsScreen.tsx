/*
 * Shows an overlay that asks for agreement to the return policy and offers two ways on: the link
 * to the policy text and the button to address selection. Both go through one helper, which closes
 * the overlay and then runs the callback handed in by the opener. What comes next is therefore
 * decided by the opener alone.
 */
import { type ComponentRef, useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * Either callback may be left out; pressing its link or button then only closes the overlay.
 */
export interface ReturnsAcceptTermsScreenProps extends ScreenProps {
  showAddressSelection?: () => void;
  showReturnPolicy?: () => void;
}

/** The customer agrees to the return policy before anything is sent back. */
export function ReturnsAcceptTermsScreen(props: ReturnsAcceptTermsScreenProps) {
  const { navigator, showAddressSelection, showReturnPolicy } = props;
  // Gives leaveFor access to the overlay's close method. The ref is null until the overlay has
  // mounted, hence the optional call.
  const overlay = useRef<ComponentRef<typeof Overlay>>(null);
  // Closing comes first, so the next screen isn't opened while this overlay still waits for its
  // close call.
  const leaveFor = (next: (() => void) | undefined) => {
    overlay.current?.close();
    if (typeof next === "function") next();
  };
  return (
    <Overlay ref={overlay} navigator={navigator}>
      {() => (
        <View style={styles.content}>
          <Image source={ThemeManager.icons.infoBlueLarge()} style={styles.icon} />
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("one_more_step")}
          </Text>
          <Text style={styles.text}>
            {I18n.t("returns_terms_agreement")}{" "}
            <Text accessibilityRole="link" onPress={() => leaveFor(showReturnPolicy)} style={styles.link}>
              {I18n.t("return_policy")}
            </Text>
          </Text>
          <PrimaryButton
            title={I18n.t("confirm_return_policy")}
            onPress={() => leaveFor(showAddressSelection)}
            style={styles.button}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: "center",
    gap: 12,
    padding: 24,
    paddingBottom: "$safeAreaBottomSpacing + 16",
  },
  icon: { width: 56, height: 56 },
  title: { fontSize: 19, fontWeight: "bold" },
  text: { fontSize: 15, lineHeight: 22, textAlign: "center" },
  link: { fontSize: 15, color: "$accentColor", textDecorationLine: "underline" },
  button: { alignSelf: "stretch", marginTop: 8 },
});
