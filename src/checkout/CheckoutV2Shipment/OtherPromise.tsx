/*
 * Shows a callout inside a thin multicoloured border and opens its action link on a tap. The
 * border is a gradient behind the whole frame, of which the white content leaves just the padding
 * uncovered. Without an action the row is disabled, so the empty fallback link is not opened. The
 * full active opacity keeps the gradient from shining through while a finger is down.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import type { PromiseCallout } from "../CheckoutSessionData";
import { openActionLink } from "../openActionLink";
import { styles as shared } from "../styles";

/** The ends of a line through the middle that leans by 275 degrees, in parts of the frame. */
const angle = (275 * Math.PI) / 180;
/**
 * Half the line, measured from the centre: about -0.498 across and -0.044 down. Start is therefore
 * near (0.998, 0.544) and end near (0.002, 0.456), so the colours run from right to left.
 */
const reach = { x: Math.sin(angle) / 2, y: -Math.cos(angle) / 2 };

interface Props {
  callout: PromiseCallout;
  navigator: ScreenNavigator;
}

/** Another way to have the shipment delivered. */
export const OtherPromise = ({ callout: { message, icon, action }, navigator }: Props) => (
  <View style={styles.frame}>
    <platform.views.Gradient
      colors={["#30AE4A", "#F3E008", "#F06298", "#C52A26"]}
      locations={[0.1, 0.25, 0.9, 1]}
      start={{ x: 0.5 - reach.x, y: 0.5 - reach.y }}
      end={{ x: 0.5 + reach.x, y: 0.5 + reach.y }}
      style={fill}
    />
    <Touchable
      accessibilityLabel={undefined}
      activeOpacity={1}
      disabled={!action}
      onPress={() => openActionLink(navigator, action ?? "", "shipment_section")}
      style={styles.content}
    >
      <HtmlView value={message} style={shared.grow} />
      {icon ? <Image source={{ uri: icon }} resizeMode="contain" style={styles.icon} /> : null}
    </Touchable>
  </View>
);

/**
 * The inner radius is the outer one less the padding, 8 - 1.5 = 6.5, which keeps the border
 * equally thick round the corners. Change the three together.
 */
const styles = StyleSheet.create({
  frame: { padding: 1.5, borderRadius: 8, overflow: "hidden" },
  content: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 6.5,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 44, height: 20 },
});
