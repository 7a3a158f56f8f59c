/*
 * Explains a delivery estimate in an overlay: a picture if there is one, a title read out as a
 * header, and a description with mark-up. The content comes from the `modal` prop, and `Overlay`
 * is given a function that builds it. A missing `modal` becomes an empty object, so the fields can
 * still be read.
 */
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Overlay } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { sheetStyles } from "../../orders/sheetStyles";
import type { InstantOrderTrackingData } from "../InstantOrderTrackingData";

export interface InstantFreeDeliveryTermsScreenProps extends ScreenProps {
  modal?: NonNullable<InstantOrderTrackingData["estimate"]>["modal"];
}

/** What the shop promises about when an order comes. */
export const InstantFreeDeliveryTermsScreen = ({
  navigator,
  modal = {},
}: InstantFreeDeliveryTermsScreenProps) => (
  <Overlay navigator={navigator} contentContainerStyle={[sheetStyles.content, styles.centred]}>
    {() => (
      <>
        {modal.imageUrl ? (
          <Image source={{ uri: modal.imageUrl }} resizeMode="contain" style={styles.picture} />
        ) : null}
        <Text allowFontScaling accessibilityRole="header" style={[sheetStyles.heading, styles.text]}>
          {modal.title}
        </Text>
        <HtmlView
          value={modal.description}
          stylesheet={{ p: [styles.text, styles.description], b: styles.emphasis }}
        />
      </>
    )}
  </Overlay>
);

/**
 * `description` dresses the paragraphs and `emphasis` the bold parts within them. With
 * `fontWeight` set to normal, bold mark-up stands out by its colour and not by its weight.
 */
const styles = StyleSheet.create({
  centred: { alignItems: "center" },
  picture: { width: 220, height: 112 },
  text: { textAlign: "center" },
  description: { fontSize: 14, lineHeight: 20, color: "$instantGrayColor" },
  emphasis: { fontSize: 14, fontWeight: "normal", color: "$instantCTAColor" },
});
