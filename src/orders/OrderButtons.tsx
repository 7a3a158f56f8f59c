/*
 * Turns the server's buttons into a wrapping row and reports a press with the whole button,
 * leaving the action itself to the caller. The code that codeOf finds for a button decides its
 * icon and colours, and the number of buttons decides whether an icon replaces the words. An empty
 * list renders nothing.
 */
import { View } from "react-native";
import { Button } from "../kit/Button";
import { Image } from "../kit/Image";
import { StyleSheet } from "../theme/StyleSheet";
import { ThemeManager } from "../theme/ThemeManager";
import type { OrderActionButton } from "./OrderActionButton";
import { codeOf } from "./orderActions";

/**
 * Only the two ways to reach an agent have an icon. For other codes it is undefined, and such
 * buttons keep their words however many there are.
 */
function iconOf(code: string) {
  const { callAgentPhone, giftCardsWhatsappShare } = ThemeManager.icons;
  if (code === "call_agent") return callAgentPhone();
  return code === "whatsapp_agent" ? giftCardsWhatsappShare() : undefined;
}

interface Props {
  buttons: readonly OrderActionButton[];
  /** They ask what the customer thinks. */
  isReview?: boolean;
  onPress: (button: OrderActionButton) => void;
}

/** The buttons that the server attaches to an order. Where there are many, those with an icon do without words. */
export function OrderButtons({ buttons, isReview, onPress }: Props) {
  if (buttons.length === 0) return null;
  return (
    <View style={styles.row}>
      {buttons.map((button) => {
        // Also the React key, so two buttons in one row need different codes.
        const code = codeOf(button);
        const icon = iconOf(code);
        // Entries for reviews carry a title instead of a text. The label is shown, or read out
        // where only the icon is drawn.
        const label = button.text || button.title || "";
        // Later styles win: a WhatsApp button among reviews keeps the review background but gets
        // the green border.
        const look = [styles.button, isReview && styles.review, code === "whatsapp_agent" && styles.chat];
        const press = () => onPress(button);
        // With call_agent, whatsapp_agent and a third button without an icon, the first two shrink
        // to icons and the third keeps its label. With only two buttons, both show icon and words.
        return icon && buttons.length >= 3 ? (
          <Button key={code} accessibilityLabel={label} onPress={press} style={look}>
            <Image source={icon} style={styles.icon} />
          </Button>
        ) : (
          <Button
            key={code}
            title={label}
            onPress={press}
            renderBefore={icon && (() => <Image source={icon} style={[styles.icon, styles.beforeText]} />)}
            style={look}
            textStyle={[styles.label, code === "whatsapp_agent" && styles.chatLabel]}
          />
        );
      })}
    </View>
  );
}

/**
 * A radius of 20 is half the least height of 40, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, marginTop: 12 },
  button: {
    flexDirection: "row",
    minHeight: 40,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 20,
    backgroundColor: "$whiteColor",
  },
  review: { flexGrow: 1, borderColor: "$zarnYellow", backgroundColor: "$softBrandColor" },
  chat: { borderColor: "$greenColor" },
  icon: { width: 18, height: 18 },
  beforeText: { marginEnd: 6 },
  label: { fontSize: 13, color: "$accentColor", ...ThemeManager.styles.semiboldTextStyle() },
  chatLabel: { color: "$greenColor" },
});
