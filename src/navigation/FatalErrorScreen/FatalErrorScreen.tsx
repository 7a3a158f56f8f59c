import { Pressable, Text, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  title?: string;
  onButtonPress: () => void;
}

/** Stands on nothing but the toolkit, so that it shows whatever else has failed. */
export function FatalErrorScreen({ title, onButtonPress }: Props) {
  const base = ThemeManager.styles.baseTextStyle();
  return (
    <View style={styles.container}>
      <Text accessibilityRole="alert" style={[base, styles.title]}>
        {title || I18n.t("common_something_went_wrong")}
      </Text>
      <Pressable
        accessibilityRole="button"
        onPress={onButtonPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={[base, styles.buttonText]}>{I18n.t("retry")}</Text>
      </Pressable>
    </View>
  );
}
