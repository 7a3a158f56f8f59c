/*
 * Shows the button with haptic feedback in the gallery, once ready and once loading.
 */
import { AndroidHapticsStyles } from "../../utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../utils/IOSHapticsStyles";
import type { Story } from "../gallery";
import { HapticsButton } from "./HapticsButton";

/**
 * The press does nothing, but a handler and both platforms' patterns are given, so the ready
 * button can be tried on a device.
 */
const button = (state: { isLoading?: boolean }) => () => (
  <HapticsButton
    title="Add to basket"
    iosHapticsStyle={IOSHapticsStyles.IMPACT_LIGHT}
    androidHapticsStyle={AndroidHapticsStyles.CONFIRM}
    onPress={() => undefined}
    {...state}
  />
);

export default {
  title: "HapticsButton",
  states: [
    { name: "Ready", render: button({}) },
    { name: "Loading", render: button({ isLoading: true }) },
  ],
} satisfies Story;
