/*
 * Draws the icon of a delivery group: an animation that plays by itself for the instant code, and
 * a still picture from the theme for anything else, a missing code included.
 */
import { platform } from "../../../platform";
import { Image } from "../../../src/kit/Image";
import { ShippingPreferencesCodes } from "../../../src/store/ShippingPreferencesCodes";
import { ThemeManager } from "../../../src/theme/ThemeManager";

/** How a group travels, as the server names it. The quick riders move. */
export function GroupIcon({ icon, size }: { icon: string | undefined; size: number }) {
  const { VectorAnimation } = platform.views;
  const { dailyInstantAnimation, dailyItemsGroupMessage } = ThemeManager.icons;
  // The animation takes only its width from `size`; its height stays 20.
  return icon === ShippingPreferencesCodes.INSTANT ? (
    <VectorAnimation source={dailyInstantAnimation()} autoPlay style={{ width: size, height: 20 }} />
  ) : (
    <Image source={dailyItemsGroupMessage(icon)} style={{ width: size, height: size }} />
  );
}
