/*
 * Renders a card with a title, a row for each instruction and a button for each link, which
 * openOutside handles on press. Rows and buttons carry no id, so their index is the key; that
 * holds as long as nothing is reordered while the card is shown.
 */
import { View } from "react-native";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { openOutside } from "../../links/openOutside";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { styles as shared } from "../styles";
import type { DeliveryInstructions } from "./PostOrderInfoData";

/** How to collect an order that waits somewhere. */
export const PickUpInstructions = ({ title, instructions, buttons }: DeliveryInstructions) => (
  <View style={shared.card}>
    <Text accessibilityRole="header" style={shared.title}>
      {title}
    </Text>
    {present(instructions).map(({ iconUrl, text }, index) => (
      <View key={index} style={shared.choice}>
        <Image source={iconUrl ? { uri: iconUrl } : undefined} style={shared.icon} />
        <Text style={[shared.text, shared.grow]}>{text}</Text>
      </View>
    ))}
    {present(buttons).map(({ text, url }, index) => (
      <View key={index} style={styles.button}>
        <Button title={text} onPress={() => openOutside(url)} style={styles.press} textStyle={shared.link} />
      </View>
    ))}
  </View>
);

/**
 * The border sits on the wrapper, so every button is divided from what stands above it, while the
 * press area stays at least 44 high.
 */
const styles = StyleSheet.create({
  button: { borderTopWidth: 1, borderColor: "$zarnGrey4" },
  press: { minHeight: 44 },
});
