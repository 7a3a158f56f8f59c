/*
 * Shows a sheet with a truck picture and the delivery texts that the opener passes in. It reads
 * nothing from the store, so the texts stay as they were when it was opened. Title and content are
 * each left out when missing or empty. Closing goes through the overlay's handle, not through the
 * navigator.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { HtmlView } from "../../../../../src/kit/HtmlView";
import { Image } from "../../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../../src/kit/Overlay";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { DailyDeliveryModalInfo } from "../../DailyCartData";

export interface DailyFeeDescriptionScreenProps extends ScreenProps {
  /**
   * May be absent, in which case the sheet holds just the close button and the picture.
   */
  deliveryModalInfo?: DailyDeliveryModalInfo;
}

/** Explains what the delivery costs. */
export function DailyFeeDescriptionScreen({ navigator, deliveryModalInfo }: DailyFeeDescriptionScreenProps) {
  // The overlay's own close button is hidden, so the one drawn below needs this handle to close
  // the sheet.
  const sheet = useRef<OverlayHandle>(null);
  const { title, content } = deliveryModalInfo ?? {};
  const { dailyClose, dailyDeliveryTruck } = ThemeManager.icons;
  // An empty title also falls back to the general label, so the sheet has a name for screen
  // readers either way.
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      hideCloseButton
      accessibilityLabel={title || I18n.t("shipping_fee")}
    >
      {() => (
        <View style={styles.sheet}>
          <Touchable
            accessibilityLabel={I18n.t("close")}
            onPress={() => sheet.current?.close()}
            style={styles.close}
          >
            <Image source={dailyClose()} style={styles.closeIcon} />
          </Touchable>
          <Image source={dailyDeliveryTruck()} style={styles.truck} />
          {title ? (
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          ) : null}
          {content ? <HtmlView value={content} stylesheet={{ p: styles.content }} /> : null}
        </View>
      )}
    </Overlay>
  );
}

/**
 * The close button is taken out of the flow, and the top padding of 44 keeps the content from
 * starting beneath it. Using "end" instead of "right" moves it to the other side in right-to-left
 * layouts.
 */
const styles = StyleSheet.create({
  sheet: {
    gap: 12,
    paddingTop: 44,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 24",
  },
  close: {
    position: "absolute",
    top: 4,
    end: 4,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  },
  closeIcon: { width: 20, height: 20 },
  truck: { alignSelf: "center", width: 56, height: 56, tintColor: "#F5B800" },
  title: { fontSize: 20, fontWeight: "bold", textAlign: "center" },
  content: { fontSize: 14, lineHeight: 21, color: "$blackColor" },
});
