/*
 * Shows an error over the game in an overlay that the customer can't close by other means than its
 * one button. `ctaType` picks both the event tracked on showing and what the button does. Both
 * ways leave through `ZURUtil.gotoZarn` and close the overlay without waiting for it; changing
 * country also sends a deep link afterwards.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import config from "../../api/altConfig";
import { I18n } from "../../i18n/I18n";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ZURButton } from "../shell/ZURButton";
import { ZURError } from "../shell/ZURError";
import { ZURUtil } from "../ZURUtil";

export interface ZURErrorScreenProps extends ScreenProps {
  title?: string;
  message?: string;
  /** "change_country" offers another country; everything else leaves the game. */
  ctaType?: string;
}

/**
 * By `ctaType`. A value that isn't listed, such as the default "", tracks nothing when the screen
 * appears.
 */
const events: Record<string, string> = {
  dismiss: "rsl_video_service_unavailable",
  change_country: "rsl_video_change_country",
};

/** Says that the league isn't shown here. The only way on leaves the game. */
export function ZURErrorScreen({ navigator, title, message, ctaType = "" }: ZURErrorScreenProps) {
  const sheet = useRef<OverlayHandle>(null);
  useEffect(() => {
    const event = events[ctaType];
    if (event) AnalyticsZAT.track(event);
  }, [ctaType]);

  const close = () => {
    AnalyticsZAT.track("rsl_error_service_close");
    void ZURUtil.gotoZarn();
    sheet.current?.close();
  };
  const changeCountry = () => {
    // The link is sent only once `gotoZarn` has resolved, so the account page isn't asked for
    // while the game is still being left. If it rejects, no link follows.
    void ZURUtil.gotoZarn().then(() => {
      const link = `${config.productionBaseUrl.replace("https:", "zarn:")}/account`;
      EventEmitter.handleDeepLink({ payload: "inAppDeepLink", link });
    });
    sheet.current?.close();
    AnalyticsZAT.track("rsl_error_change_country");
  };
  const canChange = ctaType === "change_country";
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      canBeClosed={false}
      hideCloseButton
      accessibilityLabel={title || I18n.t("common_something_went_wrong")}
      contentContainerStyle={styles.card}
    >
      {() => (
        <View style={styles.content}>
          <ZURError title={title} message={message} />
          <ZURButton
            title={I18n.t(canChange ? "zur_change_country" : "zur_close")}
            onPress={canChange ? changeCountry : close}
            style={styles.button}
          />
        </View>
      )}
    </Overlay>
  );
}

// Takes over just the status bar from the game's common options.
ZURErrorScreen.options = () => ({ statusBar: ZURUtil.navigationOptions().statusBar });

const styles = StyleSheet.create({
  card: { height: "80%", borderRadius: 16, backgroundColor: "#262728" },
  content: { flex: 1, padding: 24, paddingBottom: "$safeAreaBottomSpacing + 24" },
  button: {
    justifyContent: "center",
    minHeight: 48,
    borderRadius: 24,
    backgroundColor: "$yellowColor",
  },
});
