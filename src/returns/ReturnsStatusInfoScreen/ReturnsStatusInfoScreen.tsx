/*
 * Explains a return's status in a sheet and offers links to read on: the return policy, and the
 * order and the parcel where these are known. The explanation comes from explanationOf, and the
 * links are gathered in a list before rendering. A tap on a link closes the sheet and then calls
 * the function from the props, so where a link leads is up to the opener.
 */
import { type ComponentRef, Fragment, useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { explanationOf } from "../explanationOf";
import type { ReturnStatus } from "../ReturnData";
import { StatusPill } from "../StatusPill";

export interface ReturnsStatusInfoScreenProps extends ScreenProps {
  /**
   * May be undefined; it is passed as it is to explanationOf and to StatusPill.
   */
  status: ReturnStatus | undefined;
  /** There is a parcel to follow. */
  rtcAwbNr?: string;
  openReturnPolicy: () => void;
  /** Where the order is known. */
  openOrderDetails?: () => void;
  /**
   * Required, yet of use only with an rtcAwbNr: without one its link isn't shown.
   */
  openTrackShipment: () => void;
}

/** What a return's status means, and where to read more. */
export function ReturnsStatusInfoScreen(props: ReturnsStatusInfoScreenProps) {
  const { navigator, status, rtcAwbNr, openOrderDetails } = props;
  // Where this comes out empty, the description is left out and the pill stands alone above the
  // links.
  const description = explanationOf(status);
  // The links are children of the sheet and close it through this ref.
  const overlay = useRef<ComponentRef<typeof Overlay>>(null);
  // A link that doesn't apply is never added, rather than hidden later, so the separators come out
  // right: one stands before each link but the first. With a parcel but no order there are two
  // links and one separator. The titles double as keys and therefore have to differ.
  const links = [
    { title: I18n.t("return_policy"), open: props.openReturnPolicy },
    ...(openOrderDetails ? [{ title: I18n.t("return_view_order"), open: openOrderDetails }] : []),
    ...(rtcAwbNr ? [{ title: I18n.t("return_track_shipment"), open: props.openTrackShipment }] : []),
  ];
  return (
    <Overlay ref={overlay} navigator={navigator}>
      {() => (
        <View style={styles.content}>
          <StatusPill status={status} />
          {description ? <HtmlView value={description} stylesheet={{ p: styles.description }} /> : null}
          <View style={styles.links}>
            {links.map(({ title, open }, index) => (
              <Fragment key={title}>
                {index > 0 ? <Text style={styles.separator}>|</Text> : null}
                <Touchable
                  accessibilityLabel={undefined}
                  onPress={() => {
                    // The sheet is told to close before the link's function runs, so that function
                    // doesn't have to know about the sheet.
                    overlay.current?.close();
                    open();
                  }}
                >
                  <Text style={styles.link}>{title}</Text>
                </Touchable>
              </Fragment>
            ))}
          </View>
        </View>
      )}
    </Overlay>
  );
}

/**
 * The links may wrap on a narrow screen; rowGap then keeps their lines apart.
 */
const styles = StyleSheet.create({
  content: {
    gap: 12,
    padding: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: "$safeAreaBottomSpacing + 10",
  },
  description: { fontSize: 15, lineHeight: 20, color: "$charcoalGreyColor" },
  links: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", marginTop: 8, rowGap: 8 },
  separator: { marginHorizontal: 8, color: "$zarnGrey3" },
  link: { fontSize: 14, color: "$accentColor", textDecorationLine: "underline" },
});
