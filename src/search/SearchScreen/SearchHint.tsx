import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  query: string;
  /** Nobody knows whether there are suggestions. */
  hasFailed: boolean;
  onSearch: () => void;
}

/** In place of rows: what can be looked for, and that a text without suggestions may still find something. */
export function SearchHint({ query, hasFailed, onSearch }: Props) {
  return (
    <View style={styles.hint}>
      <Image source={ThemeManager.images.emptySearch()} style={styles.hintPicture} />
      {hasFailed ? null : (
        <Text allowFontScaling style={styles.hintText}>
          {I18n.t(query ? "search_no_suggestions" : "search_hint")}
        </Text>
      )}
      {query ? (
        <Button
          title={I18n.t("search_anyway", { query })}
          onPress={onSearch}
          style={styles.clearButton}
          textStyle={styles.hintButton}
        />
      ) : null}
    </View>
  );
}
