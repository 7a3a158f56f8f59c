/*
 * Shows a partner's offer in a JoinSheet, with its banner as the content. The offer arrives
 * complete in the props and nothing is loaded here, so the screen state begins as SUCCESS and
 * changes only through the setter that the sheet gets.
 */
import { useState } from "react";
import type { ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { JoinSheet } from "../JoinSheet";
import { PagePicture } from "../PagePicture";
import type { VIPPartnerPopUp } from "../TouchpointPages";

export interface VIPPartnerOverlayScreenProps extends ScreenProps {
  /**
   * Serves twice, as the sheet's offer and as the source of the banner.
   */
  data: VIPPartnerPopUp;
  /** Loads the landing anew, and with it this offer. */
  reopenCallback?: () => void;
  onClosed?: () => void;
}

/** A plan that a partner makes special. */
export function VIPPartnerOverlayScreen(props: VIPPartnerOverlayScreenProps) {
  const { navigator, data, reopenCallback, onClosed } = props;
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.SUCCESS);
  return (
    <JoinSheet
      navigator={navigator}
      screenState={screenState}
      changeScreenState={setScreenState}
      offer={data}
      eventType="join_zarnone"
      reopenCallback={reopenCallback}
      onClosed={onClosed}
    >
      <PagePicture uri={data.specialPlanBanner} margin={64} />
    </JoinSheet>
  );
}
