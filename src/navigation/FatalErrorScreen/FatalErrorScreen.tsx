import { Pressable, Text, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

export interface FatalErrorScreenProps {
  /** A sentence, or the code of what went wrong. */
  title?: string;
  onButtonPress: () => void;
}

const sentences: Readonly<Record<string, string>> = {
  E00_NO_EXPERIENCE_AVAILABLE: "fatal_no_experience",
};

/** Stands on nothing but the toolkit, so that it shows whatever else has failed. */
export function FatalErrorScreen({ title = "", onButtonPress }: FatalErrorScreenProps) {
  const base = ThemeManager.styles.baseTextStyle();
  const sentence = sentences[title];
  return (
    <View style={styles.container}>
      <Text accessibilityRole="alert" style={[base, styles.title]}>
        {sentence ? I18n.t(sentence) : title || I18n.t("common_something_went_wrong")}
      </Text>
      {sentence && <Text style={[base, styles.code]}>{title}</Text>}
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
