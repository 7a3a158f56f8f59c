/*
 * Shows the wheel to signed-in customers and takes a spin from the press to its prize. useSpin
 * asks the server first; once its answer is in spinData, an effect starts the wheel, which turns
 * to the segment the answer names. When it rests, the spin is parked in restingSpin until the
 * screen is visible, and then the result overlay opens. Closing the overlay fetches the wheel
 * again, and the fresh record makes the button usable for the next spin.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { OfCustomer } from "../../account/OfCustomer";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Image } from "../../kit/Image";
import { Toast } from "../../kit/Toast";
import type { ScreenProps } from "../../navigation/screens";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { useLatest } from "../../utils/useLatest";
import { getImage } from "../getImage";
import { yellowScreen } from "../look";
import { SignInFirst } from "../SignInFirst";
import { SpinTheWheelError } from "../SpinTheWheelError";
import { SpinTheWheelHeader } from "../SpinTheWheelHeader";
import { SpinTheWheelLoader } from "../SpinTheWheelLoader";
import { SpinTheWheelLogo } from "../SpinTheWheelLogo";
import { SpinTheWheelRemainingSpins } from "../SpinTheWheelRemainingSpins";
import { SpinTheWheelService } from "../SpinTheWheelService";
import { SpinTheWheelSpinner, type SpinTheWheelSpinnerHandle } from "../SpinTheWheelSpinner";
import { useAppearance } from "../useAppearance";
import { useWheelAnswer } from "../useWheelAnswer";
import type { SpinData, WheelData } from "../WheelData";
import { wire } from "../wire";
import { NextSpin } from "./NextSpin";
import { styles } from "./styles";
import { useSpin } from "./useSpin";

export interface SpinTheWheelScreenProps extends ScreenProps {
  wheelCode?: string;
}

/**
 * Dealt out in order and started over when a wheel has more than ten segments.
 */
const SEGMENT_COLORS = [
  "#E07026",
  "#E8C22E",
  "#ABC937",
  "#4F991D",
  "#22AFD3",
  "#5858D0",
  "#7B48C8",
  "#D843B9",
  "#E23B80",
  "#D82B2B",
];

/** A wheel of prizes. The server decides what each spin wins, and the wheel stops there. */
export const SpinTheWheelScreen = (props: SpinTheWheelScreenProps) => (
  <OfCustomer
    navigator={props.navigator}
    renderGuest={(signIn) => <SignInFirst navigator={props.navigator} signIn={signIn} />}
  >
    <Wheel {...props} />
  </OfCustomer>
);

function Wheel({ navigator, wheelCode }: SpinTheWheelScreenProps) {
  const wheel = useWheelAnswer(
    () => SpinTheWheelService.getWheel({ wheelCode: wheelCode ?? "" }),
    "stw_wheel_error",
  );
  const { data, error, screenState, fetchData } = wheel;
  // A spin that may have been spent unanswered leads to a new count from the server, with the
  // wheel still on screen.
  const spin = useSpin(wheelCode, () => void fetchData(ScreenState.REFRESHING));
  const { spinData, spinState, spinError, spinNow, forgetError } = spin;
  const wheelRef = useRef<SpinTheWheelSpinnerHandle>(null);
  /** The record that was there when the wheel began to turn: it counts one spin too many. */
  const [spent, setSpent] = useState<WheelData>();
  // The spin whose prize is still to be shown; undefined once its overlay has been opened.
  const [restingSpin, setRestingSpin] = useState<SpinData>();
  // Compares identity, not content. With two spins left, the record still says two after one is
  // spent, so the button stays blocked for as long as that same object is on screen. A fetched
  // record is a new object and lifts the block. The check for undefined matters before the first
  // load, when both sides are undefined and would count as equal.
  const isTurning = data !== undefined && spent === data;
  const isBusy = isTurning || spinState === ScreenState.LOADING || screenState === ScreenState.REFRESHING;

  useAppearance(navigator, () => AnalyticsZAT.track("stw_homepage", { wheelCode }));

  const latest = useLatest(data);
  // Runs once for each new spinData object; a failed spin keeps the old object and so does not
  // turn the wheel. By the time an effect runs, the spinner has been rendered with the new
  // landing, so start aims at the right segment. Reading data through latest keeps it out of the
  // dependencies, as a refreshed record must not start a turn.
  useEffect(() => {
    if (!spinData) return;
    setSpent(latest.current);
    wheelRef.current?.start();
  }, [spinData]);

  const gotoResult = () =>
    void navigator.showOverlay({
      screen: "zarn.SpinTheWheelResultScreen",
      passProps: {
        data: spinData?.reward,
        wheelCode,
        // Until this fetch the record on screen still counts the spin that was just used.
        onCancel: () => void fetchData(ScreenState.REFRESHING),
      },
    });
  // Not over another screen: the prize waits until the customer is back at the wheel.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the spin that has come to rest decides
  useVisibleEffect(() => {
    if (!restingSpin) return;
    // Cleared before the overlay opens, so that coming back into view does not show the same prize
    // twice.
    setRestingSpin(undefined);
    gotoResult();
  }, [restingSpin]);

  const goBack = () => void navigator.dismissModal();
  const logo = data && wire.logoOf(data);
  // Called as a function: a component defined here would be a new type on each render, and the
  // spinner would be mounted again and lose its angle. Until there is a spin, landing is 0, which
  // has no effect because start has not been called. The onRest closure holds the spin of the
  // render in which the turn began.
  const renderContent = (shown: WheelData) => (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <SpinTheWheelLogo source={logo || ThemeManager.images.stwLogo()} />
      <View style={styles.wheel}>
        <SpinTheWheelSpinner
          ref={wheelRef}
          segments={wire.segmentsOf(shown)}
          colors={SEGMENT_COLORS}
          renderIcon={({ mpCode }) => <Image source={getImage(mpCode)} style={styles.mark} />}
          landing={spinData ? wire.landingOf(spinData, shown) : 0}
          onRest={() => setRestingSpin(spinData)}
        />
      </View>
      <SpinTheWheelRemainingSpins
        remainingSpins={wire.spinsLeftOf(shown)}
        isLoading={screenState === ScreenState.REFRESHING}
      />
      <NextSpin
        wheel={shown}
        isAsking={spinState === ScreenState.LOADING}
        isBusy={isBusy}
        spinNow={() => void spinNow()}
        reload={() => void fetchData(ScreenState.REFRESHING)}
      />
    </ScrollView>
  );

  return (
    <View style={styles.screen}>
      <Image source={ThemeManager.images.stwRaysBg()} style={styles.rays} />
      <SpinTheWheelHeader
        showRightButtons
        navigator={navigator}
        htpUrl={data && wire.howToPlayOf(data)}
        onBackPress={goBack}
      />
      {screenState === ScreenState.LOADING ? <SpinTheWheelLoader /> : null}
      {screenState === ScreenState.ERROR ? (
        <SpinTheWheelError message={error} onRetry={() => void fetchData()} />
      ) : null}
      {data && (screenState === ScreenState.SUCCESS || screenState === ScreenState.REFRESHING)
        ? renderContent(data)
        : null}
      {spinState === ScreenState.ERROR ? (
        <Toast
          message={spinError}
          onHide={forgetError}
          renderLeft={() => <Image source={ThemeManager.icons.zurAlert()} style={styles.alert} />}
          style={styles.toast}
          messageStyle={styles.toastText}
        />
      ) : null}
    </View>
  );
}

SpinTheWheelScreen.options = () => yellowScreen;
