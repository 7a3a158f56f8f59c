import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { leftToRight } from "../../utils/leftToRight";
import { presentTexts } from "../../utils/presentTexts";
import { formatUtcDate } from "../formatUtcDate";
import type { ReturnDetailsData } from "../ReturnData";
import { StatusPill } from "../StatusPill";
import { styles } from "./styles";

interface Props {
  navigator: ScreenNavigator;
  details: ReturnDetailsData;
  onPressImages: (images: readonly string[]) => void;
}

/** Which return it is, how it stands, and what the customer said and showed. */
export function ReasonSection({ navigator, details, onPressImages }: Props) {
  const { returnItemNr, itemCreatedAt, status, reason = "", subReason, note } = details;
  const images = presentTexts(details.images);
  const showMore = () =>
    void navigator.showOverlay({
      screen: "zarn.ReturnsReasonInfoScreen",
      passProps: { reason, subReason, note },
    });
  return (
    <View style={styles.section}>
      <StatusPill status={status} />
      <Text selectable style={styles.number}>
        {I18n.t("return_id")} {leftToRight(returnItemNr)}
      </Text>
      {itemCreatedAt ? (
        <Text style={styles.secondary}>
          {I18n.t("return_requested_on")} {formatUtcDate(itemCreatedAt)}
        </Text>
      ) : null}
      {reason ? (
        <View style={styles.reason}>
          <Text style={styles.secondary}>{I18n.t("return_reason")}</Text>
          <Text style={styles.text}>{reason}</Text>
          <Touchable accessibilityLabel={undefined} onPress={showMore} style={styles.more}>
            <Text style={styles.link}>{I18n.t("return_more_details")}</Text>
          </Touchable>
        </View>
      ) : null}
      {images.length > 0 ? (
        <ScrollView horizontal contentContainerStyle={styles.images}>
          {images.map((uri, index) => (
            <Touchable
              key={uri}
              accessibilityLabel={I18n.t("return_photo", { number: index + 1 })}
              onPress={() => onPressImages(images)}
            >
              <Image source={{ uri }} resizeMode="cover" style={styles.image} />
            </Touchable>
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
}
