/*
 * Runs the start in order and shows a picture for each stage of it. `SplashScreen` begins empty,
 * awaits `init`, then picks a state: a video plays first and hands over when it finishes, while
 * the other states hand over at once and stay up while the next thing loads. Handing over means
 * calling `onDismiss` with a callback that leads to the error page, and the retry there goes back
 * through the loader to `onDismiss` again. `SplashLoader` picks the waiting picture by
 * marketplace.
 */
import { type ComponentType, useCallback, useEffect, useRef, useState } from "react";
import { Platform, View } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsAdjust } from "../../../analytics/AnalyticsAdjust";
import { ExperienceSwitcherSkeletonLoader } from "../../../kit/ExperienceSwitcherSkeletonLoader";
import { Image } from "../../../kit/Image";
import { Loader } from "../../../kit/Loader";
import { SplashScreenSkeletonLoader } from "../../../kit/SplashScreenSkeletonLoader";
import { ExperienceUtil } from "../../../marketplace/ExperienceUtil";
import { Marketplace } from "../../../marketplace/Marketplace";
import { coveredStatusBar } from "../../../navigation/coveredStatusBar";
import { useAppSelector } from "../../../store/AppHooks";
import { ExperienceSwitcher } from "../../../switcher/ExperienceSwitcher";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { IntroVideo } from "../../onboarding/IntroVideo";
import { SplashError } from "../SplashError";
import { SplashScreenControl } from "../SplashScreenControl";
import { SplashState } from "../SplashState";

export interface SplashScreenProps {
  /** What shows once `init` has finished. */
  screen?: SplashState;
  /**
   * Awaited before anything else; until it is done, no picture is chosen and `onDismiss` is not
   * called.
   */
  init?: () => Promise<void>;
  /** Loads and renders what comes next, or calls back when that failed. */
  onDismiss: (onFailure: () => void) => void;
  /**
   * Also decides the layout: without it the switcher lies on top and the error page leaves room
   * for it.
   */
  loadWhoami?: boolean;
  customScreen?: ComponentType;
}

/** Stands while the app starts and while it changes marketplace. */
export function SplashScreen(props: SplashScreenProps) {
  const { loadWhoami, customScreen: CustomScreen } = props;
  const [screen, setScreen] = useState<SplashState>(SplashState.EMPTY);
  // As tall as on the home screens it stands between.
  const isExpanded = useAppSelector(({ whoami }) =>
    ExperienceUtil.isCurrentExperienceExpandable(whoami.data),
  );
  // The props of the first render, kept for good. A parent that passes new functions on each
  // render would otherwise restart the effect below, and with it `init`; the price is that later
  // values of `init`, `screen` and `onDismiss` are ignored.
  const first = useRef(props).current;
  // The way leads there already, also to a marketplace that has tabs of its own.
  const context = Marketplace.getContextObjForMarketplace(Marketplace.getSelectedMarketplace());

  const dismiss = useCallback(() => first.onDismiss(() => setScreen(SplashState.ERROR)), [first]);
  // Serves both the end of the video and the retry; the loader replaces what was there while
  // `onDismiss` works.
  const load = useCallback(() => {
    setScreen(SplashState.LOADER);
    dismiss();
  }, [dismiss]);

  useEffect(() => {
    let isMounted = true;
    const start = async () => {
      await first.init?.();
      AnalyticsAdjust.setup();
      if (Platform.OS === "ios") platform.application.setBlackBackground();
      // Asking uses the request up, so this must be called once per start.
      const shouldSkip = await SplashScreenControl.shouldSkipThisStart();
      // The splash may have gone during the waits above; it must not hand over then.
      if (!isMounted) return;
      // With a skip asked for, a `VIDEO` start becomes `LOADER`. Without one, `IMAGE` stays
      // `IMAGE`, and no `screen` at all means `VIDEO`.
      const state = shouldSkip ? SplashState.LOADER : (first.screen ?? SplashState.VIDEO);
      setScreen(state);
      // The video is the exception because `load` hands over when it finishes; doing it here as
      // well would call `onDismiss` twice.
      if (state !== SplashState.VIDEO) dismiss();
    };
    void start();
    return () => {
      isMounted = false;
    };
  }, [first, dismiss]);

  // At most one state matches, and `EMPTY` matches none, which leaves the plain background. The
  // switcher comes last and is positioned absolutely, so it lies over the picture.
  return (
    <View style={styles.container}>
      {screen === SplashState.VIDEO && <IntroVideo onFinishVideo={load} />}
      {screen === SplashState.IMAGE && (
        <Image
          source={ThemeManager.images.splashScreen()}
          style={ThemeManager.styles.splashCoverImage()}
          resizeMode="cover"
        />
      )}
      {screen === SplashState.LOADER && <SplashLoader loadWhoami={loadWhoami} />}
      {screen === SplashState.ERROR && <SplashError isBelowSwitcher={!loadWhoami} onRetry={load} />}
      {screen === SplashState.CUSTOM && CustomScreen && <CustomScreen />}
      {!loadWhoami && (
        <Marketplace.context.Provider value={context}>
          <ExperienceSwitcher
            isSplashScreen
            expandedSwitcher={isExpanded}
            style={[styles.switcher, { marginTop: ThemeManager.metrics.homeSwitcherTopOffset(true) }]}
          />
        </Marketplace.context.Provider>
      )}
    </View>
  );
}

SplashScreen.options = coveredStatusBar;

/**
 * Other marketplaces get the plain loader. The main shop gets skeletons when `loadWhoami` is set,
 * and otherwise nothing beneath the switcher.
 */
function SplashLoader({ loadWhoami }: Pick<SplashScreenProps, "loadWhoami">) {
  const country = useCountryCode();
  if (!Marketplace.isZarn()) return <Loader style={styles.loader} />;
  if (!loadWhoami) return null;
  return (
    <View style={styles.skeletons}>
      <ExperienceSwitcherSkeletonLoader countryCode={country} />
      <SplashScreenSkeletonLoader />
    </View>
  );
}

/** Before the settings have arrived, the country of the last run. */
function useCountryCode(): string {
  // The code in the store wins as soon as there is one. The saved code is read once, on mounting,
  // and a failed read is ignored since it only shapes a placeholder.
  const current = useAppSelector(({ settings }) => settings.country.code);
  const [saved, setSaved] = useState("");
  useEffect(() => {
    platform.storage.getItem("savedCountryCode").then(
      (code) => setSaved(code ?? ""),
      () => undefined,
    );
  }, []);
  return current || saved;
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: "$whiteColor" },
  loader: { flex: 1 },
  skeletons: { flex: 1, paddingTop: "$statusBarHeight" },
  switcher: { position: "absolute", top: 0, start: 0, end: 0 },
});
