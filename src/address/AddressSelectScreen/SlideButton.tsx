/*
 * Wraps the primary button in haptic feedback that suits the platform. `disabled` reaches the
 * haptics, the button and its style alike, so the three agree.
 */
import { Platform } from "react-native";
import { HapticsView } from "../../kit/HapticsView";
import { PrimaryButton, type PrimaryButtonProps } from "../../kit/PrimaryButton";
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import { styles } from "./styles";

/**
 * `title` is kept apart from the props that are passed straight on, because it is put in capitals
 * here; callers give it as translated.
 */
type Props = Pick<PrimaryButtonProps, "disabled" | "isLoading" | "onPress"> & { title: string };

/** The way on from a tab, which is felt when it is pressed. */
export const SlideButton = ({ title, ...button }: Props) => (
  <HapticsView
    disabled={!!button.disabled}
    hapticsStyle={Platform.OS === "android" ? AndroidHapticsStyles.CONFIRM : IOSHapticsStyles.IMPACT_LIGHT}
  >
    <PrimaryButton
      {...button}
      title={title.toUpperCase()}
      style={[styles.confirm, button.disabled && styles.disabled]}
    />
  </HapticsView>
);
