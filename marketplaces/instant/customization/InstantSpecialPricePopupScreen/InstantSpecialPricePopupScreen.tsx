/*
 * Shows a popup that explains a special price, built wholly from the details it is given. Picture,
 * icon, title, text and button are each left out where their value is missing. The background
 * picture comes first among the children, so that the details are painted over it. The button
 * closes the popup through the overlay's handle.
 */
import { useRef } from "react";
import { View } from "react-native";
import { Button } from "../../../../src/kit/Button";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { InstantSpecialPrice } from "../../catalog/InstantHit";

export interface InstantSpecialPricePopupScreenProps extends ScreenProps {
  /**
   * Texts, colours and image addresses in one object. The text is rendered as HTML, with the style
   * below applied to its paragraphs.
   */
  popupDetails: InstantSpecialPrice;
}

/** Who pays a special price, and why. */
export function InstantSpecialPricePopupScreen(props: InstantSpecialPricePopupScreenProps) {
  const { navigator, popupDetails } = props;
  // The two colours are optional and override the stylesheet. `closeTextColor` paints both the
  // label and the border of the button, so the two stay alike.
  const { title, titleColor, text, closeText, closeTextColor, imageUrl, vipIconUrl, iconUrl } = popupDetails;
  const popup = useRef<OverlayHandle>(null);
  // The VIP icon goes before the plain one, and `||` lets an empty address fall through as well.
  // The same test on `vipIconUrl` picks the size below, 106 by 30 or 60 by 60, so both places have
  // to change together.
  const icon = vipIconUrl || iconUrl;
  return (
    <Overlay
      ref={popup}
      navigator={navigator}
      isPopup
      hideCloseButton
      accessibilityLabel={title}
      popupContainerStyle={styles.popup}
    >
      {() => (
        <>
          {imageUrl ? <Image source={imageUrl} resizeMode="cover" style={fill} /> : null}
          <View style={styles.details}>
            {icon ? (
              <Image source={icon} resizeMode="contain" style={vipIconUrl ? styles.vipIcon : styles.icon} />
            ) : null}
            {title ? (
              <Text
                allowFontScaling
                accessibilityRole="header"
                style={[styles.title, titleColor ? { color: titleColor } : null]}
              >
                {title}
              </Text>
            ) : null}
            {text ? <HtmlView value={text} stylesheet={{ p: styles.text }} /> : null}
            {closeText ? (
              <Button
                title={closeText}
                onPress={() => popup.current?.close(true)}
                style={[styles.button, closeTextColor ? { borderColor: closeTextColor } : null]}
                textStyle={[styles.buttonText, closeTextColor ? { color: closeTextColor } : null]}
              />
            ) : null}
          </View>
        </>
      )}
    </Overlay>
  );
}

/**
 * No padding lets the picture reach the edges of the popup, and the hidden overflow cuts it to the
 * rounded corners. The details lie 20 inside it on white with an alpha of E6, which is 230 of 255
 * or about 90 percent, so the picture shows faintly behind the text and clearly around it.
 */
const styles = StyleSheet.create({
  popup: { overflow: "hidden", padding: 0, borderRadius: 8 },
  details: {
    alignItems: "center",
    gap: 12,
    margin: 20,
    padding: 20,
    borderRadius: 8,
    backgroundColor: "#FFFFFFE6",
  },
  vipIcon: { width: 106, height: 30 },
  icon: { width: 60, height: 60 },
  title: { fontSize: "$instantHeading", fontWeight: "bold", textAlign: "center" },
  text: { fontSize: 16, lineHeight: 23, textAlign: "center" },
  button: {
    minHeight: 44,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$instantCTAColor",
  },
  buttonText: { fontWeight: "bold", color: "$instantCTAColor" },
});
