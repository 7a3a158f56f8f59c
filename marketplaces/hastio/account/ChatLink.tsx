/*
 * Shows a chat icon with a label and starts a support chat about the given order when pressed. It
 * borrows its looks from the account header, where it can fill the end of the row.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { Icons } from "../theme/Icons";
import { styles } from "./HTAccountHeader/styles";
import { HTZendeskChat } from "./HTZendeskChat";

interface ChatLinkProps {
  /** What the chat is about. */
  orderNr?: string;
  /**
   * Applied after the header's style, so it wins where both set a property.
   */
  style?: StyleProp<ViewStyle>;
}

/** The way to somebody who knows about an order. */
export const ChatLink = ({ orderNr, style }: ChatLinkProps) => (
  <Touchable
    accessibilityLabel={undefined}
    onPress={() => HTZendeskChat.startChat(orderNr, undefined, ["track_order"])}
    style={[styles.end, style]}
  >
    <Image source={Icons.primaryChat()} style={styles.icon} />
    <Text style={styles.chat}>{I18n.t("ht_order_details_chat_support")}</Text>
  </Touchable>
);
