import { useEffect, useRef, useState } from "react";
import { BackHandler, View } from "react-native";
import { platform, type WebViewHandle, type WebViewNavigation } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Loader } from "../../kit/Loader";
import { NavigationEvents } from "../../navigation/NavigationEvents";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import { isWebAddress, mayKnowPosition } from "../addresses";
import { answerPosition } from "../answerPosition";
import { closeMessage } from "../closeMessage";
import { LisaControl } from "../LisaControl";
import { CancelHeader } from "./CancelHeader";
import { styles } from "./styles";
import { useWebPage, type WebPageRequest } from "./useWebPage";

export interface WebMessageEvent {
  nativeEvent: { data: string; url: string };
}

export interface WebViewScreenProps extends ScreenProps, WebPageRequest {
  sharedCookiesEnabled?: boolean;
  onNavigationStateChange?: (state: WebViewNavigation, navigator: ScreenNavigator) => void;
  /** Called for every message of the page, also for `WebViewScreen.closeMessage`. */
  onMessage?: (event: WebMessageEvent, navigator: ScreenNavigator) => void;
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** The customer leaves through the close, cancel or back button. */
  onCancel?: () => void;
  /** What the pages of this instalment provider need. */
  isPaymentMethodTabby?: boolean;
  /** Shown as an overlay, with a header of its own. */
  isOverlay?: boolean;
}

function parse(data: string): Record<string, unknown> | undefined {
  try {
    const message: unknown = JSON.parse(data);
    return message !== null && typeof message === "object" ? (message as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}

/** A web page inside the app, and the messages by which the two talk. */
export function WebViewScreen(props: WebViewScreenProps) {
  const { navigator, componentId, isOverlay, isPaymentMethodTabby, uri } = props;
  const { status, source, load } = useWebPage(props);
  const [isDrawn, setIsDrawn] = useState(false);
  const page = useRef<WebViewHandle>(null);
  const pageAddress = useRef("");
  const canPageGoBack = useRef(false);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    const back = BackHandler.addEventListener("hardwareBackPress", () => {
      if (!navigator.screenIsCurrentlyVisible()) return false;
      if (page.current && canPageGoBack.current) {
        page.current.goBack();
        return true;
      }
      latest.current.onCancel?.();
      if (!latest.current.isOverlay) return false;
      // The phone's own way back would act on the screen beneath.
      void navigator.dismissOverlay();
      return true;
    });
    const close = platform.navigation.onButtonPressed((event) => {
      if (event.componentId === componentId && event.buttonId === NavigationEvents.close) {
        latest.current.onCancel?.();
      }
    });
    return () => {
      back.remove();
      close.remove();
    };
  }, [componentId, navigator]);

  const onMessage = ({ data, origin }: { data: string; origin: string }) => {
    const message = parse(data);
    if (message) {
      if (typeof message.canGoBack === "boolean") canPageGoBack.current = message.canGoBack;
      if (message.device_location_request && mayKnowPosition(origin, uri)) {
        // Another page may be there by the time the position is.
        void answerPosition(() => (mayKnowPosition(pageAddress.current, uri) ? page.current : undefined));
      }
      if (message.action === "presentDynamicLoader" && typeof message.url === "string") {
        void navigator.push({
          screen: "zarn.DynamicLoaderScreen",
          passProps: { unstructured: message.url },
        });
      }
      if (LisaControl.isLisa(origin)) LisaControl.handleLisaMessage(message, navigator);
    }
    props.onMessage?.({ nativeEvent: { data, url: origin } }, navigator);
  };

  const onFailure = () => {
    canPageGoBack.current = false;
    setIsDrawn(true);
  };

  const { WebView } = platform.views;
  return (
    <View style={isOverlay ? styles.overlay : styles.screen}>
      {isOverlay && (
        <CancelHeader
          onCancel={() => {
            props.onCancel?.();
            void navigator.dismissOverlay();
          }}
        />
      )}
      <FeedbackView
        state={status}
        errorView={{ buttonAction: load }}
        offsetHeader={isOverlay ? "none" : "header"}
      >
        {() =>
          source && (
            <View style={isOverlay ? styles.page : styles.pageBelowHeader}>
              <WebView
                ref={page}
                source={LisaControl.prepareSourceForLisa(source)}
                style={styles.page}
                title={I18n.t("webview_page")}
                injectedJavaScript={LisaControl.injectedJavascript({ uri })}
                allowsInlineMediaPlayback
                sharedCookiesEnabled={props.sharedCookiesEnabled}
                onShouldStartLoadWithRequest={(request) =>
                  (isWebAddress(request.url) || request.url.startsWith("about:")) &&
                  (props.onShouldStartLoadWithRequest?.(request) ?? true)
                }
                onNavigationStateChange={(state) => {
                  pageAddress.current = state.url;
                  props.onNavigationStateChange?.(state, navigator);
                }}
                onMessage={onMessage}
                onLoadEnd={() => setIsDrawn(true)}
                onError={onFailure}
                {...(isPaymentMethodTabby && {
                  allowFileAccess: true,
                  allowFileAccessFromFiles: true,
                  allowLinkPreviews: true,
                  domStorageEnabled: true,
                  enableApplePay: true,
                  onHttpError: onFailure,
                })}
              />
              {!isDrawn && (
                <View style={styles.loader} pointerEvents="none">
                  <Loader />
                </View>
              )}
            </View>
          )
        }
      </FeedbackView>
    </View>
  );
}

WebViewScreen.closeMessage = closeMessage;
