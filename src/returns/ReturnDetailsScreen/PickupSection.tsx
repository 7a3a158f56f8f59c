import { View } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ReturnDetailsData } from "../ReturnData";
import { TrackingLink } from "../TrackingLink";
import { styles } from "./styles";

interface Props {
  pickupArranged: ReturnDetailsData["pickupArranged"];
  /** Undefined where the pick-up can't be followed. */
  openTrackingRequestTimeline: (() => void) | undefined;
}

export function PickupSection({ pickupArranged, openTrackingRequestTimeline }: Props) {
  const { pickupArrangedTitle, pickupArrangedDesc } = pickupArranged ?? {};
  const isArranged = pickupArrangedTitle || pickupArrangedDesc;
  if (!isArranged && !openTrackingRequestTimeline) return null;
  return (
    <View style={styles.section}>
      {isArranged ? (
        <View style={styles.pickup}>
          {pickupArrangedTitle ? (
            <View style={styles.pickupTitleRow}>
              <Image source={ThemeManager.icons.pickupArranged()} style={styles.icon} />
              <Text style={styles.pickupTitle}>{pickupArrangedTitle}</Text>
            </View>
          ) : null}
          {pickupArrangedDesc ? <Text style={styles.text}>{pickupArrangedDesc}</Text> : null}
        </View>
      ) : null}
      {openTrackingRequestTimeline ? <TrackingLink onPress={openTrackingRequestTimeline} /> : null}
    </View>
  );
}
