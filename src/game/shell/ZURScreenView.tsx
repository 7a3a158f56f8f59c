/*
 * Puts a header above one of three things, chosen by `status`: the loading animation, an error
 * with a retry, or the children. It doesn't load anything; the page passes in the outcome and
 * `onRetry`. Events for a failure and for a retry are sent here, so pages needn't do so. Going
 * back is decided here too, for the header's button and the phone's back key together.
 */
import { type ReactNode, useEffect } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ScreenState } from "../../store/states";
import { StyleSheet } from "../../theme/StyleSheet";
import { ZURUtil } from "../ZURUtil";
import { ZURError } from "./ZURError";
import { ZURHeader } from "./ZURHeader";
import { ZURHeaderRightView } from "./ZURHeaderRightView";
import { ZURLoader } from "./ZURLoader";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Without a status, or with `DEFAULT`, only the header shows.
   */
  status?: ScreenState;
  /** For events. */
  pageName?: string;
  /** It was pushed. Others go back to the game's first tab, and that one out of the game. */
  canGoBack?: boolean;
  isHomeScreen?: boolean;
  title?: string;
  /**
   * A failure with no text here shows no error view, and so no retry button either.
   */
  error?: string;
  onRetry?: () => void;
  hideAccount?: boolean;
  onSharePress?: () => void;
  children?: ReactNode;
}

const { SUCCESS, REFRESHING, RELOADING, LOADING, ERROR } = ScreenState;
/**
 * Refreshing and reloading count as content, so the children stay mounted and a list keeps its
 * place while new data is on its way.
 */
const withContent: readonly (ScreenState | undefined)[] = [SUCCESS, REFRESHING, RELOADING];

/** The frame of a page of the game: its header, and what its load has come to. */
export function ZURScreenView(props: Props) {
  const { navigator, status, pageName, canGoBack, isHomeScreen, title, error, onRetry } = props;
  const isFailed = status === ERROR;
  // Sent when the page turns to failed, not on each render. A retry that passes through `LOADING`
  // resets `isFailed`, so a second failure is counted again.
  useEffect(() => {
    if (isFailed) AnalyticsZAT.track("rsl_error", { pn: pageName });
  }, [isFailed, pageName]);

  // The order matters: `canGoBack` wins over `isHomeScreen`, so a pushed page is popped in either
  // case.
  const goBack = () => {
    if (canGoBack) void navigator.pop();
    else if (isHomeScreen) void ZURUtil.gotoZarn();
    else ZURUtil.showTab(TabBarItemIndex.ZUR_HOME);
  };
  const retry = () => {
    AnalyticsZAT.track("rsl_retry", { pn: pageName });
    // The event goes out even when the page gave no `onRetry`.
    onRetry?.();
  };
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <ZURHeader
          title={title}
          onBackPress={goBack}
          renderRightView={() => (
            <ZURHeaderRightView
              navigator={navigator}
              hideAccount={props.hideAccount}
              onSharePress={props.onSharePress}
            />
          )}
        />
      </View>
      {status === LOADING && <ZURLoader showAnimation />}
      {isFailed && error ? <ZURError message={error} onRetry={retry} /> : null}
      {withContent.includes(status) && <View style={styles.content}>{props.children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$blackColor" },
  top: { paddingTop: "$statusBarHeightValue + 12" },
  content: { flex: 1 },
});
