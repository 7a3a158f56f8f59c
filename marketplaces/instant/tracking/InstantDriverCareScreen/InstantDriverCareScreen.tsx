/*
 * Shows how riders are looked after by handing the texts to `InstantDescriptionScreen` as an
 * overlay, with `lines` passed on as the `infoLines` it takes and line icons held at 40 by 40.
 */
import type { ScreenProps } from "../../../../src/navigation/screens";
import InstantDescriptionScreen from "../../sheets/InstantDescriptionScreen";
import type { InstantRiderData } from "../InstantOrderTrackingData";

export interface InstantDriverCareScreenProps extends ScreenProps {
  modal?: NonNullable<InstantRiderData["daCare"]>["modal"];
}

const pictureSize = { width: 40, height: 40 };

/** How riders are looked after. */
export const InstantDriverCareScreen = ({ modal = {}, ...screen }: InstantDriverCareScreenProps) => (
  <InstantDescriptionScreen
    {...screen}
    isOverlay
    modal={{ title: modal.title, infoLines: modal.lines }}
    lineIconDimensions={pictureSize}
  />
);
