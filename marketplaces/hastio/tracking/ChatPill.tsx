/*
 * Shows a pill that opens a support chat about an order. The chat is initialised when the pill
 * mounts, ahead of any press, and the order's reference is passed along when the chat starts.
 */
import { useEffect } from "react";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTZendeskChat } from "../account/HTZendeskChat";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** The way to somebody who knows about an order. */
export function ChatPill({ orderRef }: { orderRef?: string }) {
  // The empty list keeps this to mounting instead of every render. init is passed as it is, so it
  // runs without a receiver, and a function returned from it would be taken by React as the
  // clean-up.
  useEffect(HTZendeskChat.init, []);
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => HTZendeskChat.startChat(orderRef, undefined, ["track_order"])}
      style={styles.pill}
    >
      <Image source={Icons.primaryChat()} style={styles.icon} />
      <Text style={styles.text}>{I18n.t("ht_order_details_chat_support")}</Text>
    </Touchable>
  );
}

/**
 * The radius is half the minimum height of 44, which makes the ends round.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-end",
    gap: HTSpacing.level3,
    minHeight: 44,
    paddingHorizontal: HTSpacing.level8,
    borderRadius: 22,
    backgroundColor: HTColors.white,
  },
  icon: { width: 20, height: 20 },
  text: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.primary },
});
