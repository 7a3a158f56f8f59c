import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { getTimePostedString } from "../getTimePostedString";
import type { SellerMessage } from "../ReturnData";
import { ReturnMessagesImage } from "../ReturnMessagesImage";
import { styles } from "./styles";

interface Props {
  message: SellerMessage;
  sellerName: string | undefined;
  onPressImage: () => void;
  addBackImageUrls: (url: string) => void;
}

function getMessagesStyle({ sender, isSystemMessage }: SellerMessage) {
  if (sender === "seller") return styles.fromSeller;
  if (sender !== "customer") return undefined;
  return isSystemMessage ? styles.fromShop : styles.fromCustomer;
}

export function MessageBubble({ message, sellerName, onPressImage, addBackImageUrls }: Props) {
  const { type, sender, content = "", createdAt, isSystemMessage } = message;
  return (
    <View style={[styles.bubble, getMessagesStyle(message)]}>
      {type === "text" ? (
        <>
          {sender === "seller" ? <Text style={styles.seller}>{sellerName}</Text> : null}
          <HtmlView
            value={content}
            stylesheet={{ p: styles.text }}
            nodeComponentProps={{ allowFontScaling: false }}
          />
        </>
      ) : (
        <Touchable accessibilityLabel={I18n.t("return_message_open_photo")} onPress={onPressImage}>
          <ReturnMessagesImage fileKey={content} addBackImageUrls={addBackImageUrls} />
        </Touchable>
      )}
      {isSystemMessage ? null : <Text style={styles.time}>{getTimePostedString(createdAt)}</Text>}
    </View>
  );
}
