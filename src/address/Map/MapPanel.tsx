/*
 * Shows the choice under the map with the button that confirms it. When a collection point must be
 * selected it holds the whole list; otherwise just the chosen point, or nothing.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { CollectionPoint } from "./CollectionPoint";
import { CollectionPointList } from "./CollectionPointList";
import type { MapProps } from "./MapProps";
import { styles } from "./styles";
import type { useMap } from "./useMap";

interface Props extends Pick<MapProps, "isCollectionPointSelection" | "isConfirming"> {
  map: ReturnType<typeof useMap>;
  onConfirm: () => void;
}

/** What is chosen on the map, and the button that confirms it. */
export function MapPanel({ map, isCollectionPointSelection, isConfirming, onConfirm }: Props) {
  const { points, location } = map;
  // Decides the button's wording, not whether it is enabled. In selection mode it speaks of a
  // collection point from the start but stays disabled until a code is chosen; otherwise a known
  // position is enough.
  const isPoint = isCollectionPointSelection || !!points.selectedCode;
  return (
    <View style={styles.panel}>
      {isCollectionPointSelection ? (
        <View style={styles.list}>
          <CollectionPointList
            points={points}
            onRetry={() => void map.searchPoints()}
            onSelect={map.setCollectionPoint}
          />
        </View>
      ) : (
        <CollectionPoint collectionPoint={points.selected} />
      )}
      <PrimaryButton
        title={I18n.t(isPoint ? "confirm_collection_point" : "confirm_location")}
        disabled={isCollectionPointSelection ? !points.selectedCode : !location}
        isLoading={isConfirming}
        onPress={onConfirm}
        style={styles.confirm}
      />
    </View>
  );
}
