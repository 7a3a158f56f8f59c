/*
 * Opens a sheet with a gift, either from details it was given or by loading them with the gift's
 * code. Both ways end in the same view and the same `follow`, which closes the sheet and goes on
 * only if there is a link.
 */
import { useRef } from "react";
import { View } from "react-native";
import { useRecord } from "../../../../src/api/useRecord";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { isRecord } from "../../../../src/utils/isRecord";
import { InstantCatalogService } from "../../catalog/InstantCatalogService";
import type { InstantFreebieDetails } from "../../catalog/InstantFreebieDetails";
import type { InstantProductLabelData } from "../../catalog/InstantHit";
import { followLink } from "../../followLink";
import { FreebieDetails } from "./FreebieDetails";

export interface InstantFreebieDetailsScreenProps extends ScreenProps {
  /**
   * Needed when no details are handed in, as it is what they are loaded by.
   */
  freebieCode?: string;
  /** What a gift's card holds already; from a label they are loaded. */
  freebieDetails?: InstantFreebieDetails;
  label?: InstantProductLabelData;
  /** The customer goes on somewhere else: a product's page closes itself. */
  onPress?: () => void;
}

/** A free gift, and how far the customer is from it. */
export function InstantFreebieDetailsScreen(props: InstantFreebieDetailsScreenProps) {
  const { navigator, freebieCode = "", freebieDetails, onPress, screenTabIndex } = props;
  const sheet = useRef<OverlayHandle>(null);
  // The sheet closes first, then the caller is told, and the link is followed last. Without a link
  // it stops after closing, so the page beneath stays open.
  const follow = (ctaUrl?: string) => {
    sheet.current?.close();
    if (!ctaUrl) return;
    onPress?.();
    void followLink(ctaUrl, screenTabIndex);
  };
  // An empty object holds nothing to show, so it is treated as missing and the details are loaded.
  const isHeld = isRecord(freebieDetails) && Object.keys(freebieDetails).length > 0;
  return (
    <Overlay ref={sheet} navigator={navigator} accessibilityLabel={freebieDetails?.title}>
      {() =>
        isHeld ? (
          <FreebieDetails freebie={freebieDetails} onPress={follow} />
        ) : (
          <LoadedFreebie freebieCode={freebieCode} onPress={follow} />
        )
      }
    </Overlay>
  );
}

interface LoadedProps {
  freebieCode: string;
  onPress: (ctaUrl?: string) => void;
}

/**
 * A component of its own because hooks can't be called conditionally: useRecord runs only when
 * this is mounted, so details already held cause no request.
 */
function LoadedFreebie({ freebieCode, onPress }: LoadedProps) {
  const { data, screenState, message, load } = useRecord(
    (code) => InstantCatalogService.getFreebieDetails({ freebieCode: code }),
    freebieCode,
  );
  return (
    <View style={styles.awaited}>
      <FeedbackView
        state={screenState}
        errorView={{ message, buttonAction: () => void load() }}
        offsetHeader="none"
      >
        {() => (data ? <FreebieDetails freebie={data} onPress={onPress} /> : null)}
      </FeedbackView>
    </View>
  );
}

/**
 * Keeps the sheet at a fair height while there is nothing to show yet.
 */
const styles = StyleSheet.create({ awaited: { minHeight: 420 } });
