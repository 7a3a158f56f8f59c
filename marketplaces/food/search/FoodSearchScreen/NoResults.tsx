/*
 * Tells the customer that a search found nothing, with a picture and a message quoting the query.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/**
 * The query is nested in the outer Text so that it flows on in the title's line, in bold. It is a
 * plain text child, so typed markup such as <b> appears literally.
 */
export const NoResults = ({ query }: { query: string }) => (
  <View style={styles.view}>
    <Image source={ThemeManager.images.emptySearch()} style={styles.picture} />
    <Text allowFontScaling style={styles.text}>
      {I18n.t("food_empty_search_title")} <Text style={styles.query}>"{query}"</Text>
      {"\n"}
      {I18n.t("food_empty_search_message")}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  view: { alignItems: "center", gap: 16, paddingTop: 48, paddingHorizontal: 32 },
  picture: { width: 96, height: 96 },
  text: { fontSize: "$appFontBody", lineHeight: 24, textAlign: "center", color: "$foodSlateGray" },
  query: { fontWeight: "bold", color: "$foodChineseBlack" },
});
