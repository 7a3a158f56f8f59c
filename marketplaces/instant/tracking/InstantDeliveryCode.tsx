/*
 * Draws the code a customer gives at the door as a tappable badge, with an optional title before
 * it and an optional icon after it. Texts, colours and icon come from `deliveryCodeComponent`, so
 * nothing is asked for here. A tap hands `infoModal` to the tooltip overlay.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { HtmlView } from "../../../src/kit/HtmlView";
import { StaticImage } from "../../../src/kit/StaticImage";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { InstantDeliveryCodeData } from "./InstantOrderTrackingData";

interface Props {
  navigator: ScreenNavigator;
  deliveryCodeComponent?: InstantDeliveryCodeData;
  style?: StyleProp<ViewStyle>;
}

/** What the customer tells the rider at the door. */
export function InstantDeliveryCode({ navigator, deliveryCodeComponent = {}, style }: Props) {
  // The default lets an order without this component reach the check below instead of failing
  // while the fields are taken apart.
  const { title, titleColor, value, valueColor, bgColor, icon, infoModal } = deliveryCodeComponent;
  // The value decides alone: a title or an icon without it draws nothing.
  if (!value) return null;
  // Opened through `oneAtATime`. The badge is disabled while `infoModal` is missing or has no
  // keys, so `{}` can't open an empty tooltip.
  const explain = () =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantTooltipScreen",
      passProps: { modal: infoModal },
    });
  return (
    <Touchable
      accessibilityLabel={undefined}
      disabled={Object.keys(infoModal ?? {}).length === 0}
      onPress={explain}
      style={[styles.badge, { backgroundColor: bgColor }, style]}
    >
      {title ? <Text style={[styles.title, { color: titleColor }]}>{title}</Text> : null}
      <HtmlView value={value} stylesheet={{ p: [styles.value, { color: valueColor }] }} />
      {icon ? <StaticImage url={icon} width={20} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 4,
  },
  title: { fontSize: 14 },
  value: { fontSize: 19 },
});
