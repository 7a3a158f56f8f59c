import { View } from "react-native";
import { ModuleHelper } from "../../cms/ModuleHelper";
import { HtmlView } from "../../kit/HtmlView";
import { Image, type ImageSource } from "../../kit/Image";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { styles } from "./styles";

interface Props {
  icon: ImageSource;
  /** Text with mark-up. */
  text?: string;
  /** Follows the links of the text. */
  navigator: ScreenNavigator;
}

/** What else there is to say about an amount, such as money that comes back. */
export function SummaryNote({ icon, text, navigator }: Props) {
  if (!text) return null;
  return (
    <View style={styles.note}>
      <Image source={icon} style={styles.noteIcon} />
      <HtmlView
        value={text}
        onLinkPress={(linkUrl) =>
          ModuleHelper.handlePress({ item: {}, linkUrl, navigator, canonicalUrl: "" })
        }
        stylesheet={{ p: styles.noteText }}
        style={styles.grow}
      />
    </View>
  );
}
