/*
 * Shows a bottom sheet with an invite row and, when opened from the rewards, a row above it for
 * sharing the customer's standing. Both rows come from one local builder, so a press acts the same
 * way in each: it starts the share, then closes the sheet through its ref. The props that the
 * sheet doesn't use itself are gathered into one object and handed to the standing share on press.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image, type ImageSource } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { inviteFriends, type Standing, shareStanding } from "../levels/shareStanding";
import { colours } from "../shell/colours";
import { ZURButton } from "../shell/ZURButton";

export interface ZURShareScreenProps extends ScreenProps, Standing {
  /** Opened from the rewards: the customer's own standing can be shared too. */
  isRewards?: boolean;
}

/** Shares how far the customer has come, or invites friends. */
export function ZURShareScreen({ navigator, isRewards, ...standing }: ZURShareScreenProps) {
  const sheet = useRef<OverlayHandle>(null);
  const { icons } = ThemeManager;
  // The icon arrives already resolved, while the share is a function that waits for the press.
  const row = (title: string, icon: ImageSource, share: () => void) => (
    <ZURButton
      title={title}
      onPress={() => {
        // The share is started but not awaited, so the sheet closes without knowing how it ended.
        // Were it to throw at once, the sheet would stay open.
        share();
        sheet.current?.close();
      }}
      renderBefore={() => <Image source={icon} style={styles.icon} />}
      style={styles.row}
      titleStyle={[ThemeManager.styles.zurSemiboldTextStyle(), styles.text]}
    />
  );
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("zur_share")}
      closeButtonStyle={styles.closePlace}
      closeIconStyle={styles.close}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          {isRewards
            ? row(I18n.t("zur_share_standing"), icons.zurShare(), () => shareStanding(standing))
            : null}
          {isRewards ? <View style={styles.divider} /> : null}
          {row(I18n.t("zur_invite"), icons.zurAccount(), inviteFriends)}
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  closePlace: { top: -44, backgroundColor: "transparent", boxShadow: "none" },
  close: { tintColor: "$whiteColor" },
  sheet: {
    paddingTop: 8,
    paddingHorizontal: 20,
    // With || an inset of 0 also falls back, so a phone without one gets 10, while an inset of 34
    // stays 34. With ?? the 0 would be kept and the last row would touch the edge.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 10,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: colours.panel,
  },
  row: { height: 52, gap: 12 },
  text: { fontSize: 15, color: "$whiteColor" },
  icon: { width: 20, height: 20 },
  divider: { height: 1, backgroundColor: colours.line },
});
