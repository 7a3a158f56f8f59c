import { View } from "react-native";
import { Image, type ImageSource } from "../kit/Image";
import { PrimaryButton } from "../kit/PrimaryButton";
import { Text } from "../kit/Text";
import { useNoWayBack } from "../navigation/useNoWayBack";
import { StyleSheet } from "../theme/StyleSheet";

interface Props {
  picture: ImageSource;
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** The end of a filing. The button is the only way out. */
export function FilingSuccess({ picture, title, text, button, onPress }: Props) {
  useNoWayBack();
  return (
    <View style={styles.screen}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      <PrimaryButton title={button} onPress={onPress} style={styles.button} />
    </View>
  );
}

/** What such a screen asks of the host: no bar with a way back, and no swipe. */
export const filingSuccessOptions = () => ({ popGesture: false, topBar: { visible: false } });

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: 24,
    backgroundColor: "$whiteColor",
  },
  picture: { width: 160, height: 160 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: "bold", textAlign: "center" },
  text: { fontSize: 15, lineHeight: 22, textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: 16 },
});
