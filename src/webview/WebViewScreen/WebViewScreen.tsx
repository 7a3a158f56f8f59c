/*
 * Shows a web page as an ordinary screen or as an overlay and connects it with its opener.
 * `useWebPage` turns the props into a status and a source, `FeedbackView` shows the page or an
 * error with a retry, and `usePageBridge` keeps the page's handle and hears its messages. A press
 * on the back button goes to the page first and to the opener's `onCancel` only when the page
 * can't use it.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { BackHandler, View } from "react-native";
import { platform, type WebViewNavigation } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Loader } from "../../kit/Loader";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import { NavigationEvents } from "../../navigation/NavigationEvents";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import { closeMessage } from "../closeMessage";
import { LisaControl } from "../LisaControl";
import { staysInPage } from "../staysInPage";
import { CancelHeader } from "./CancelHeader";
import { styles } from "./styles";
import { usePageBridge } from "./usePageBridge";
import { useWebPage, type WebPageRequest, type WebPageSource } from "./useWebPage";

export interface WebMessageEvent {
  /**
   * `url` carries the origin of the sender, as the bridge fills it in, not the full address of the
   * page.
   */
  nativeEvent: { data: string; url: string };
}

export interface WebViewScreenProps extends ScreenProps, WebPageRequest {
  sharedCookiesEnabled?: boolean;
  onNavigationStateChange?: (state: WebViewNavigation, navigator: ScreenNavigator) => void;
  /** Called for every message of the page, also for `WebViewScreen.closeMessage`. */
  onMessage?: (event: WebMessageEvent, navigator: ScreenNavigator) => void;
  /**
   * Only `false` stops a load here; after any other answer `staysInPage` still decides.
   */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** The customer leaves through the close, cancel or back button. */
  onCancel?: () => void;
  /** The page is gone, in whatever way: a link that was followed closes it too. */
  onClosed?: () => void;
  /** What the pages of this instalment provider need. */
  isPaymentMethodTabby?: boolean;
  /** Shown as an overlay, with a header of its own. */
  isOverlay?: boolean;
}

/** A web page inside the app, and the messages by which the two talk. */
export function WebViewScreen(props: WebViewScreenProps) {
  const { navigator, componentId, isOverlay, isPaymentMethodTabby, uri } = props;
  const { status, source, load } = useWebPage(props);
  const bridge = usePageBridge(props);
  // Never set back to false, so the loader covers the first load only and not later moves within
  // the page.
  const [isDrawn, setIsDrawn] = useState(false);

  const cancelOverlay = () => {
    props.onCancel?.();
    void navigator.dismissOverlay();
  };
  // As an effect event this sees the latest props, although the listener is added just once.
  const pressBack = useEffectEvent(() => {
    // A covered screen stays mounted and keeps its listener. Answering false leaves the press to
    // the next one.
    if (!navigator.screenIsCurrentlyVisible()) return false;
    if (bridge.goBack()) return true;
    // The phone's own way back would act on the screen beneath an overlay.
    if (isOverlay) cancelOverlay();
    else props.onCancel?.();
    // True tells the phone that the press is used up. On an ordinary screen false lets the phone
    // close it, after `onCancel` has been told.
    return isOverlay === true;
  });
  const pressButton = useEffectEvent((event: { componentId: string; buttonId: string }) => {
    // The event names its screen, and other screens' buttons must not cancel this page.
    if (event.componentId === componentId && event.buttonId === NavigationEvents.close) props.onCancel?.();
  });
  useEffect(() => {
    const subscriptions = [
      BackHandler.addEventListener("hardwareBackPress", () => pressBack()),
      platform.navigation.onButtonPressed((event) => pressButton(event)),
    ];
    // Without this a screen that is gone would go on answering presses.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  const reportClosed = useEffectEvent(() => props.onClosed?.());
  // Nothing happens at mount: the inner function is the cleanup, which runs when the screen is
  // unmounted.
  useEffect(() => () => reportClosed(), []);

  // Taken at render and not at import, so the platform only has to be provided before the first
  // render.
  const { WebView } = platform.views;
  const renderPage = (shown: WebPageSource) => (
    <View style={isOverlay ? styles.page : styles.pageBelowHeader}>
      <WebView
        ref={bridge.page}
        source={LisaControl.prepareSourceForLisa(shown)}
        style={styles.page}
        title={I18n.t("webview_page")}
        injectedJavaScript={LisaControl.injectedJavascript({ uri })}
        allowsInlineMediaPlayback
        sharedCookiesEnabled={props.sharedCookiesEnabled}
        onShouldStartLoadWithRequest={(request) =>
          props.onShouldStartLoadWithRequest?.(request) !== false && staysInPage(request.url)
        }
        onNavigationStateChange={(state) => {
          // The bridge comes first, so it already knows the new address when the opener's handler
          // runs.
          bridge.moveTo(state.url);
          props.onNavigationStateChange?.(state, navigator);
        }}
        onMessage={bridge.hear}
        onLoadEnd={() => setIsDrawn(true)}
        onError={bridge.fail}
        {...(isPaymentMethodTabby && {
          allowFileAccess: true,
          allowFileAccessFromFiles: true,
          allowLinkPreviews: true,
          domStorageEnabled: true,
          enableApplePay: true,
          onHttpError: bridge.fail,
        })}
      />
      {!isDrawn && (
        <View style={styles.loader} pointerEvents="none">
          <Loader />
        </View>
      )}
      <SnackBarAnimated />
    </View>
  );

  return (
    <View style={isOverlay ? styles.overlay : styles.screen}>
      {isOverlay && <CancelHeader onCancel={cancelOverlay} />}
      <FeedbackView
        state={status}
        errorView={{ buttonAction: load }}
        offsetHeader={isOverlay ? "none" : "header"}
      >
        {() => source && renderPage(source)}
      </FeedbackView>
    </View>
  );
}

// Lets openers compare a message's `data` with it. The screen doesn't close on this message
// itself; that is left to `onMessage`.
WebViewScreen.closeMessage = closeMessage;
