/*
 * Plays a match video once access is granted, and otherwise shows a loader or an error with one
 * button. For secured videos a StreamingAccess reports its state through setAccess, and each
 * report renders the player again with the token read from that object. Failures of the video
 * itself are kept apart in hasStopped, since access may still be good. The buttons lead back
 * through restart, which clears both kinds of failure.
 */
import { useEffect, useMemo, useRef, useState } from "react";
import { AppState, Platform, type StyleProp, View, type ViewStyle } from "react-native";
import { CustomerActions } from "../../../account/CustomerActions";
import { customerStatusHandler } from "../../../account/customerStatusHandler";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { StreamPlayer, type StreamPlayerHandle } from "../../../kit/StreamPlayer";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { useBackKey } from "../../../navigation/useBackKey";
import { useVisibleEffect } from "../../../navigation/useVisibleEffect";
import { useAppDispatch, useAppSelector } from "../../../store/AppHooks";
import { ScreenState } from "../../../store/states";
import { fill } from "../../../theme/fill";
import { ZURButton } from "../../shell/ZURButton";
import { ZURLoader } from "../../shell/ZURLoader";
import { ZURText } from "../../shell/ZURText";
import { ZURActions } from "../../ZURActions";
import { type AccessState, type ErrorType, StreamingAccess, ZURPlayerErrorType } from "./StreamingAccess";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  /** It plays for who may watch it. */
  secured: boolean;
  /**
   * Without it, refusals of access are not tracked.
   */
  videoId?: number;
  uri: string;
  poster?: string;
  adTag?: string;
  /** Advertisements within a live stream. */
  daiSettings?: { streamType: string; assetKey: string };
  style?: StyleProp<ViewStyle>;
}

const { Login, MultipleDevices } = ZURPlayerErrorType;

/** A match video. */
export function ZURPlayer(props: Props) {
  const { navigator, secured, videoId, uri, poster, adTag, daiSettings, style } = props;
  const settings = useAppSelector(({ zur }) => zur);
  const dispatch = useAppDispatch();
  const playerRef = useRef<StreamPlayerHandle>(null);
  // An open video starts at SUCCESS because nothing will ask for access and move it on.
  const [access, setAccess] = useState<AccessState>({
    status: secured ? ScreenState.DEFAULT : ScreenState.SUCCESS,
  });
  /** The last thing that went wrong with the video itself. */
  const [hasStopped, setStopped] = useState(false);

  const trackError = (event: string, parameters: object) => {
    if (videoId) AnalyticsZAT.track(event, { ...parameters, videoId });
  };
  // Made once for each mounted player, through the state's initializer. A later change of the
  // interval in the settings doesn't replace it; the answers set the pace from then on.
  const [streaming] = useState(
    () =>
      new StreamingAccess(settings.tokenRefreshIntervalV2, {
        onChange: setAccess,
        onRefusal: (event, msg) => trackError(event, { msg }),
      }),
  );
  // The cleanup stops the timer and drops a running request when the player goes or `secured`
  // changes; otherwise renewals would go on with nobody watching.
  useEffect(() => {
    if (secured) void streaming.getCookie();
    return () => streaming.end();
  }, [secured, streaming]);

  // Reduced to a boolean so that the effect runs when the need for a login begins, not at each new
  // state object.
  const needsLogin = access.errorType === Login;
  useEffect(() => {
    // The server may have forgotten who still counts as signed in here: then they can sign in again.
    if (needsLogin) dispatch(CustomerActions.checkSession());
  }, [needsLogin, dispatch]);

  // Pauses the video while the app is in the background or inactive, and plays it when the app is
  // active again. The ref is empty while the loader or an error is shown, and then nothing
  // happens.
  useVisibleEffect(() => {
    const subscription = AppState.addEventListener("change", (state) =>
      playerRef.current?.[state === "active" ? "play" : "pause"](),
    );
    return () => subscription.remove();
  }, []);
  useBackKey(() => void playerRef.current?.leaveFullScreen());

  // Clearing hasStopped is enough for an open video: the error view had taken the player's place,
  // so a new one is mounted. A secured video also asks for access from the beginning.
  const restart = (reset = false) => {
    setStopped(false);
    if (secured) streaming.restart(reset);
  };
  const onRefresh = () => {
    AnalyticsZAT.track("rsl_refresh_vpp", { vid: videoId });
    restart();
  };
  // After the login the settings are asked for again as well, then it goes on just like a refresh.
  const onLogin = () =>
    customerStatusHandler(navigator, onLogin, () => {
      dispatch(ZURActions.getConfig());
      onRefresh();
    });
  // Two reasons have their own words and action. The rest share the general text: a subscription
  // refusal, a general one, and no reason at all, as when the video itself stopped.
  const getErrorDetails = (errorType?: ErrorType) => {
    if (errorType === MultipleDevices) {
      return {
        title: I18n.t("zur_screen_limit_title"),
        description: I18n.t("zur_screen_limit_description"),
        buttonText: I18n.t("zur_screen_limit_continue_watching"),
        // Takes the right to watch over from the other device, which a plain refresh would not do.
        buttonAction: () => restart(true),
      };
    }
    if (errorType === Login) {
      return {
        title: I18n.t("zur_login_required_title"),
        description: I18n.t("zur_login_required_description"),
        buttonText: I18n.t("zur_login"),
        buttonAction: onLogin,
      };
    }
    return {
      title: I18n.t("zur_video_general_error_title"),
      description: I18n.t("zur_video_general_error_description"),
      buttonText: I18n.t("zur_refresh"),
      buttonAction: onRefresh,
    };
  };

  const { allowQueryParam, iosHiddenFeatures, androidHiddenFeatures } = settings;
  const hidden = Platform.OS === "android" ? androidHiddenFeatures : iosHiddenFeatures;
  // Not part of the state, yet current: StreamingAccess sets it before it reports, and the report
  // causes this render.
  const { token } = streaming;
  // Kept the same object while its parts are the same, so renders for other reasons don't hand the
  // player a new configuration. A renewal with a different token does.
  const config = useMemo(
    () => ({
      playlist: [{ file: uri, image: poster, hdnts: allowQueryParam ? token : undefined }],
      offlineImage: poster,
      autostart: true,
      advertising: adTag || daiSettings ? { adTag, daiSettings } : undefined,
      hideUIGroups: hidden,
      pipEnabled: hidden?.includes("pip") ?? false,
      landscapeOnFullScreen: true,
      portraitOnExitFullScreen: true,
    }),
    [uri, poster, allowQueryParam, token, adTag, daiSettings, hidden],
  );

  const still = poster ? <Image source={poster} blurRadius={6} resizeMode="cover" style={fill} /> : null;
  // Access comes first in effect: if it was refused, its reason picks the text even when the video
  // has stopped too.
  if (access.status === ScreenState.ERROR || hasStopped) {
    const { title, description, buttonText, buttonAction } = getErrorDetails(access.errorType);
    return (
      <View style={[styles.frame, style]}>
        {still}
        <View accessibilityLiveRegion="polite" style={styles.error}>
          {title ? (
            <ZURText weight="semibold" style={styles.title}>
              {title}
            </ZURText>
          ) : null}
          <ZURText style={styles.description}>{description}</ZURText>
          <ZURButton title={buttonText} onPress={buttonAction} style={styles.button} />
        </View>
      </View>
    );
  }
  // Used twice: in place of the player until access is granted, and by the player itself as its
  // loader, so the picture stays the same in between.
  const loader = (
    <View style={styles.frame}>
      {still}
      <ZURLoader text={I18n.t("zur_video_loading_text")} />
    </View>
  );
  // Covers DEFAULT and LOADING. Renewals stay at SUCCESS, so they don't unmount a playing video.
  if (access.status !== ScreenState.SUCCESS) return loader;
  // An error during setup and one during play end the same way: hasStopped swaps the player for
  // the error view until the customer presses the button.
  return (
    <StreamPlayer
      ref={playerRef}
      config={config}
      hiddenControls={iosHiddenFeatures}
      loader={loader}
      style={styles.frame}
      onError={() => setStopped(true)}
      onSetupError={() => setStopped(true)}
    />
  );
}
