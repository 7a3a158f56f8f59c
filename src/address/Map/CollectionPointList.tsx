/*
 * Lists the collection points as radio rows, one of which can be checked. The request's state, the
 * points and the chosen code all come in through `points`, and the list keeps nothing itself. A
 * press reports just the code; the row turns active when the owner hands back a new
 * `selectedCode`.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";
import { CollectionPoint } from "./CollectionPoint";
import { styles } from "./styles";
import type { CollectionPoints } from "./useCollectionPoints";

const NoCollectionPoints = () => (
  <View style={styles.noPoints}>
    <Image source={ThemeManager.images.noPickupLocations()} style={styles.noPointsImage} />
    <Text allowFontScaling accessibilityRole="header" style={styles.noPointsHeader}>
      {I18n.t("no_collection_points_header")}
    </Text>
    <Text allowFontScaling style={styles.noPointsMessage}>
      {I18n.t("no_collection_points_message")}
    </Text>
  </View>
);

interface Props {
  points: CollectionPoints;
  onRetry: () => void;
  /**
   * The panel passes the same setter that the markers on the map call, so a press here and a press
   * on the map change one shared choice.
   */
  onSelect: (code: string) => void;
}

/** The collection points around the pin, the nearest first. */
export function CollectionPointList({ points, onRetry, onSelect }: Props) {
  return (
    <FeedbackView
      state={points.state}
      offsetHeader="none"
      errorView={{ buttonAction: onRetry, image: () => "" }}
      emptyView={{
        isVisible: points.points.length === 0,
        // Emptiness is judged by the length alone, whatever `state` says; FeedbackView decides
        // between the two.
        renderCustomView: () => <NoCollectionPoints />,
      }}
    >
      {() => (
        <ScrollView offsetHeader="none" showsVerticalScrollIndicator={false}>
          {points.points.map((point) => {
            const { collectionPointCode: code } = point;
            // The chosen code may belong to a point that isn't in this list, such as one from an
            // earlier visit. Then no row is checked.
            const isActive = code === points.selectedCode;
            return (
              <Touchable
                key={code}
                accessibilityLabel={undefined}
                accessibilityRole="radio"
                accessibilityState={{ checked: isActive }}
                onPress={() => onSelect(code)}
              >
                <CollectionPoint collectionPoint={point} style={isActive && styles.activePoint} />
              </Touchable>
            );
          })}
        </ScrollView>
      )}
    </FeedbackView>
  );
}
