/*
 * Shows one web page below the wheel's header, steered by a single state. An address that isn't a
 * web address starts as failed and gets no retry; otherwise the loader lies over the page until
 * the load ends. A failure replaces the WebView by the error view, whose retry goes back to
 * loading and so mounts a new WebView.
 */
import { useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { isWebAddress } from "../../webview/addresses";
import { staysInPage } from "../../webview/staysInPage";
import { WHEEL_YELLOW } from "../look";
import { SpinTheWheelError } from "../SpinTheWheelError";
import { SpinTheWheelHeader } from "../SpinTheWheelHeader";
import { SpinTheWheelLoader } from "../SpinTheWheelLoader";

export interface SpinTheWheelStaticScreenProps extends ScreenProps {
  url?: string;
  title?: string;
  /** Is handed the page's own navigator. */
  onBackPress: (page: ScreenNavigator) => void;
}

/**
 * The WebView is mounted in the first two states and gone in `failed`. The end of a load only
 * turns `loading` into `shown`, so one that arrives after an error can't hide the failure.
 */
type PageState = "loading" | "shown" | "failed";

/** A page of the wheel's fixed texts: how to play, or the terms. */
export function SpinTheWheelStaticScreen(props: SpinTheWheelStaticScreenProps) {
  const { navigator, url = "", title, onBackPress } = props;
  // The address is judged on the first render only: a later change of `url` leaves the state as it
  // is.
  const [state, setState] = useState<PageState>(isWebAddress(url) ? "loading" : "failed");
  // Read at each render, not at import, so a platform set up later still counts.
  const { WebView } = platform.views;
  return (
    <View style={styles.screen}>
      <SpinTheWheelHeader
        navigator={navigator}
        title={title}
        leftIcon={ThemeManager.icons.stwArrowLeft()}
        leftLabel={I18n.t("back")}
        onBackPress={() => onBackPress(navigator)}
      />
      <View style={styles.content}>
        {state === "failed" ? (
          <SpinTheWheelError
            onRetry={isWebAddress(url) ? () => setState("loading") : undefined}
            trackingParams={{ pn: "stw_static" }}
          />
        ) : (
          <WebView
            source={{ uri: url }}
            title={title}
            style={fill}
            onShouldStartLoadWithRequest={(request) => staysInPage(request.url)}
            onLoadEnd={() => setState((last) => (last === "loading" ? "shown" : last))}
            onError={() => setState("failed")}
            onHttpError={() => setState("failed")}
          />
        )}
        {state === "loading" ? (
          <View pointerEvents="none" style={fill}>
            <SpinTheWheelLoader />
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: "$statusBarHeightValue", backgroundColor: WHEEL_YELLOW },
  content: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: WHEEL_YELLOW },
});
