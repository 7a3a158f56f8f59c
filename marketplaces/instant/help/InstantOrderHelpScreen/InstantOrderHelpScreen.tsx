/*
 * Shows one page of the help with an order and carries out what its buttons ask for. The outer
 * component wraps the page in OfInstantCustomer; the inner one gets the page from useHelpPage,
 * draws header, feedback and content, and handles navigation. Choosing an option pushes the same
 * screen again with another pageCode, while sending the form replaces the page in place. The
 * callbacks for the order's other pages are handed along from screen to screen, so a button works
 * at whatever depth it appears.
 */
import { View } from "react-native";
import { callPhone } from "../../../../src/device/callPhone";
import { FreshdeskChat } from "../../../../src/help/FreshdeskChat";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Image } from "../../../../src/kit/Image";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useBackKey } from "../../../../src/navigation/useBackKey";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { InstantOrderHelpCTATypes as Types } from "../../instantConstants";
import { OfInstantCustomer } from "../../OfInstantCustomer";
import type { InstantOrderHelpCTA } from "../InstantOrderHelpPageData";
import { InstantOrderHelpPage } from "./InstantOrderHelpPage";
import { useHelpPage } from "./useHelpPage";

export interface InstantOrderHelpScreenProps extends ScreenProps {
  orderNr: string;
  /** None for the first page. */
  pageCode?: string;
  /** The first page: back closes the help. */
  dismissOnBack?: boolean;
  /** These two open the order's other pages beneath the help; each is left out where the customer came from there. */
  openTracking?: () => void;
  openDetails?: () => void;
  /** Something is on its way back, which the order's pages may show. */
  onRefundFiled?: () => void;
}

/** A page of the help with an order. Every further one is a screen of its own. */
export function InstantOrderHelpScreen(props: InstantOrderHelpScreenProps) {
  // The page is a child of OfInstantCustomer, so its hooks, and with them the loading, don't start
  // before that wrapper renders it. The wrapper's own onClose follows the same rule as the page: a
  // first page dismisses the modal, a pushed one is popped.
  const { navigator, dismissOnBack } = props;
  return (
    <OfInstantCustomer
      navigator={navigator}
      onClose={() => void (dismissOnBack ? navigator.dismissModal() : navigator.pop())}
      isPushed={!dismissOnBack}
    >
      <HelpPage {...props} />
    </OfInstantCustomer>
  );
}

function HelpPage(props: InstantOrderHelpScreenProps) {
  const { navigator, orderNr, pageCode, dismissOnBack, openTracking, openDetails, onRefundFiled } = props;
  const help = useHelpPage(orderNr, pageCode, onRefundFiled);
  const { page, isAnswered, screenState, message, reload, isSending, send } = help;
  const screens = oneAtATime(navigator);

  // The modal has to be gone before the order's page opens, as that page lies beneath it. A failed
  // dismissal is swallowed so that open still runs; without open the help just closes.
  const leave = async (open?: () => void) => {
    await navigator.dismissModal().catch(() => undefined);
    open?.();
  };
  // Once the form has been answered, back leaves the help altogether instead of returning to
  // earlier questions. A pushed page with dismissOnBack unset is popped until then. The header's
  // icon and label and the back key all follow this one value.
  const isFirst = dismissOnBack || isAnswered;
  const goBack = () => void (isFirst ? leave() : navigator.pop());
  useBackKey(goBack);

  // dismissOnBack is deliberately absent from the props, so the new screen goes back to this one.
  const openPage = (code: string) =>
    void screens.push({
      screen: "zarn.InstantOrderHelpScreen",
      passProps: { orderNr, pageCode: code, openTracking, openDetails, onRefundFiled },
    });
  // Tracking and details close the help first, while the refund information opens as an overlay
  // and leaves the help in place. Any type not named here simply closes the help. The empty
  // default for phone satisfies the type; CTAButtons shows no call button without a number.
  const act = ({ type, phone = "" }: InstantOrderHelpCTA) => {
    if (type === Types.TRACK) void leave(openTracking);
    else if (type === Types.ORDER_DETAILS) void leave(openDetails);
    else if (type === Types.CHAT_WITH_CS) FreshdeskChat.startChat("order_help", orderNr);
    else if (type === Types.CALL_DA) callPhone(phone);
    else if (type === Types.REFUND_INFO) {
      void screens.showOverlay({ screen: "zarn.InstantRefundInfoScreen", passProps: { orderNr } });
    } else void leave();
  };
  // Icons are functions here, so the header picks one and then calls it. Further down, the key
  // made from isAnswered changes when the answer arrives, which mounts the page anew and keeps
  // choices of the sent form out of the one that follows.
  const { back, formClose } = ThemeManager.icons;
  return (
    <ScreenView offsetHeader="statusbar" style={styles.screen}>
      <View style={styles.header}>
        <Touchable
          accessibilityLabel={I18n.t(isFirst ? "close" : "menu_back")}
          onPress={goBack}
          style={styles.back}
        >
          <Image source={(isFirst ? formClose : back)()} style={styles.icon} />
        </Touchable>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {page?.title}
        </Text>
      </View>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: reload }}
      >
        {() =>
          page ? (
            <InstantOrderHelpPage
              key={String(isAnswered)}
              {...{ page, navigator, openPage, act, isSending }}
              onSubmit={send}
            />
          ) : null
        }
      </FeedbackView>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "$whiteColor" },
  header: { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 52, paddingEnd: "$edgeSpacing" },
  back: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  icon: { width: 20, height: 20 },
  title: { flex: 1, fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
});
