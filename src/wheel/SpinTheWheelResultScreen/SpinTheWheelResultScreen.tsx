/*
 * Shows the prize of a spin as a dialog over the wheel, with an animated box above the reward's
 * details. `useReward` supplies the reward and replaces it when the server's final answer comes,
 * which renders the screen again with, say, a coupon code. The close button, the "got it" button
 * and the phone's back button all end in `close`, which dismisses the overlay first and tells the
 * caller afterwards.
 */
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { platform, type VectorAnimationHandle } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { HapticsButton } from "../../kit/HapticsButton";
import { Image } from "../../kit/Image";
import type { ScreenProps } from "../../navigation/screens";
import { useBackKey } from "../../navigation/useBackKey";
import { ThemeManager } from "../../theme/ThemeManager";
import { feel } from "../feel";
import { isFinal } from "../isFinal";
import { SpinTheWheelButton } from "../SpinTheWheelButton";
import { SpinTheWheelRewardItem } from "../SpinTheWheelRewardItem";
import { useAppearance } from "../useAppearance";
import type { WheelReward } from "../WheelData";
import { styles } from "./styles";
import { useReward } from "./useReward";

export interface SpinTheWheelResultScreenProps extends ScreenProps {
  /**
   * Null or undefined still opens the dialog, with the wording that the prize will come later.
   */
  data?: WheelReward | null;
  wheelCode?: string;
  /** The overlay has gone. */
  onCancel?: () => void;
}

/** What a spin has won. */
export function SpinTheWheelResultScreen(props: SpinTheWheelResultScreenProps) {
  const { navigator, wheelCode, onCancel } = props;
  const data = useReward(props.data);
  const { type, mpCode, couponCode } = data ?? {};
  const animation = useRef<VectorAnimationHandle>(null);
  // A ref changes at once, without waiting for a render, so a second press right after the first
  // already sees it.
  const isClosing = useRef(false);

  useAppearance(navigator, () => {
    AnalyticsZAT.track("stw_result", { mpCode, couponCode, wheelCode, result: type });
    // Playing waits for the next frame, and does nothing if the animation is not mounted then.
    requestAnimationFrame(() => animation.current?.play());
  });

  const close = async () => {
    if (isClosing.current) return;
    isClosing.current = true;
    AnalyticsZAT.track("stw_result_exit", { wheelCode });
    // A failed dismissal is swallowed, so that `onCancel` runs in any case and the caller is not
    // left waiting.
    await navigator.dismissOverlay().catch(() => undefined);
    onCancel?.();
  };
  useBackKey(() => void close());

  const { icons, images } = ThemeManager;
  // This picks the animation and the yellow header. It is also the animation's key: if a final
  // answer brings the type "unlock_coupon" to a reward that had none, it goes from false to true
  // and the view is mounted afresh with the other source.
  const hasBox = type === "unlock_coupon" || type === "try_again";
  // Without the spin's code nobody can ask whether a prize is ready.
  const isKnown = data && (data.spinCode || couponCode || type === "try_again" || isFinal(data));
  // Taken from the platform on rendering, so importing this module does not need the views yet.
  const { VectorAnimation } = platform.views;
  return (
    <ScrollView
      aria-modal
      role="dialog"
      aria-label={I18n.t("stw_your_prize")}
      contentContainerStyle={styles.place}
      style={styles.overlay}
    >
      <View style={styles.card}>
        <View style={[styles.header, hasBox && styles.yellow]}>
          <Image source={images.stwRaysBg()} style={styles.rays} />
          <VectorAnimation
            ref={animation}
            key={String(hasBox)}
            autoPlay
            loop
            source={hasBox ? icons.stwBoxAnimation() : icons.stwEmptyBoxAnimation()}
            style={styles.box}
          />
          <HapticsButton
            {...feel}
            accessibilityLabel={I18n.t("close")}
            onPress={() => void close()}
            containerStyle={styles.closePlace}
            style={styles.close}
          >
            <Image source={icons.stwClose()} style={styles.closeIcon} />
          </HapticsButton>
        </View>
        <SpinTheWheelRewardItem
          showNotchOverlay
          data={isKnown ? data : { title: data?.title, text: I18n.t("stw_prize_later") }}
          footer={
            <SpinTheWheelButton
              title={I18n.t("stw_got_it")}
              onPress={() => void close()}
              style={styles.button}
            />
          }
        />
      </View>
    </ScrollView>
  );
}
