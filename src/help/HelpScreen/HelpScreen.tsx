/*
 * Shows the help as a sheet and decides what each tap does. useHelp supplies the current page, the
 * orders, the way back and the loading state; this component turns taps into page loads, a chat,
 * or screens opened through the parent's navigator once the sheet has made way. Page text and
 * options go above the order list, buttons and feedback questions below it, so everything scrolls
 * together. Guests refused a page for customers are sent to sign in and brought back to it.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { BackHandler, View } from "react-native";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { HtmlView } from "../../kit/HtmlView";
import { Overlay, useSheet } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { Toast } from "../../kit/Toast";
import { Touchable } from "../../kit/Touchable";
import type { OpenRequest, ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import type { OrderCardData } from "../../orders/OrderData";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { present } from "../../utils/present";
import { FreshdeskChat, prepareChat } from "../FreshdeskChat";
import type { HelpElement } from "../HelpPageData";
import { SmartAssistButtonCodes } from "../SmartAssistCodes";
import { destinationOf, openDestination, orderScreen } from "./destinations";
import { FeedbackQuestions } from "./FeedbackQuestions";
import { HelpButtons, HelpOptions } from "./HelpElements";
import { HelpHeader } from "./HelpHeader";
import { OrderList, OrderTiles } from "./OrderList";
import { styles } from "./styles";
import { type HelpSubject, useHelp } from "./useHelp";
import { useOrderSearch } from "./useOrderSearch";

export interface HelpScreenProps extends ScreenProps, HelpSubject {
  /** The first page. */
  code: string;
  /** Of the screen that asked for help; what the help leads to opens there. */
  parentNavigator: ScreenNavigator;
}

/** The help assistant: the server's pages, from a question to its answer or to somebody who knows it. */
export function HelpScreen({ navigator, parentNavigator, code, ...subject }: HelpScreenProps) {
  // The rest props are what the help is about, such as a reference number and its type; useHelp
  // receives them with the first page's code.
  const help = useHelp(code, subject);
  const search = useOrderSearch();
  const { sheet, close, leaveFor } = useSheet();
  const [toast, setToast] = useState<{ message: string; isErrorMessage: boolean }>();
  const [headerHeight, setHeaderHeight] = useState(0);
  /** The showing whose page has been scrolled; the next one begins at its top. */
  const [scrolled, setScrolled] = useState<number>();
  // While no page is loaded the empty default lets everything below read its fields. showing is
  // compared with scrolled, so a new showing clears the header's blur without a reset: if 3 was
  // scrolled and 4 is now shown, they differ.
  const { page = {}, currentOrder, screenState, showing } = help;
  const { page_code } = page;

  // Steps back one page, or closes the help when there is none. As an effect event it sees the
  // latest help, although the listener below is registered just once.
  const goBack = useEffectEvent(() => (help.goBack ?? close)());
  // Returning true tells the system that the press is dealt with; otherwise it would also act on
  // whatever lies behind the help.
  useEffect(() => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, []);

  const isGuest = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_OUT);
  // Taken from help and not from the page, since a refused page never arrives: when "b" fails
  // after "a", this is "b", the page to reopen.
  const { code: pageCode, referenceNr, referenceType } = help;
  // The sheet was closed for the sign-in, so this opens a fresh help. It carries over the page
  // code, the picked order and the reference, but not the pages visited before.
  const reopen = () => {
    const passProps = { parentNavigator, code: pageCode, order: currentOrder, referenceNr, referenceType };
    void parentNavigator.showOverlay({ screen: "zarn.HelpScreen", passProps });
  };
  // Hands over itself and reopen; reopen is what runs once the sign-in has succeeded.
  const signIn = () => customerStatusHandler(parentNavigator, signIn, reopen);

  // Uses the parent's navigator because this sheet is going away and the new screen has to outlive
  // it.
  const open = (request: OpenRequest) => leaveFor(() => openDestination(parentNavigator, request));
  // Gathers the chat's data while the help is still open and leaves only when that succeeds. On a
  // failure the customer sees the error and keeps the page.
  const startChat = () =>
    help.wait(
      () => prepareChat(currentOrder),
      (chat) => leaveFor(() => FreshdeskChat.startCustomChat(chat)),
      showGenericError,
    );
  // An option without a next page is tracked and does nothing more.
  const pressOption = (option: HelpElement) => {
    AnalyticsZAT.track("need_help_options", { page_code, option_code: option.element_code });
    if (option.next_page_code) help.load(option.next_page_code);
  };
  const pressButton = (button: HelpElement) => {
    const { element_code, type, next_page_code, element_misc } = button;
    AnalyticsZAT.track("need_help_button", { page_code, button_code: element_code, button_type: type });
    // A next page wins over everything else the button carries, be it a code or a link.
    if (next_page_code) {
      help.load(next_page_code);
      return;
    }
    // A chat code with a link is not this chat: it falls through to destinationOf like other
    // buttons. A button that is neither a chat nor has a destination does nothing.
    const isChat = element_code === SmartAssistButtonCodes.OPEN_FRESHDESK_CHAT && !element_misc?.link;
    const destination = destinationOf(button, parentNavigator);
    if (isChat) void startChat();
    else if (destination) open(destination);
  };

  // The search is cleared as well, so that whoever comes back to choose another order finds the
  // full list and not the old filter.
  const pickOrder = (order: OrderCardData) => {
    search.clear();
    help.pickOrder(order);
  };

  const elements = present(page.elements);
  // Handed to the order list as its header. The picked order's pictures come first and open that
  // order's screen when tapped.
  const intro = (
    <>
      {currentOrder ? (
        <Touchable
          accessibilityLabel={I18n.t("help_open_order")}
          onPress={() => open(orderScreen(currentOrder, parentNavigator))}
        >
          <OrderTiles items={currentOrder.items} isLarge />
        </Touchable>
      ) : null}
      {page.title ? (
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {page.title}
        </Text>
      ) : null}
      {page.body ? <HtmlView value={page.body} stylesheet={bodyStyle} style={styles.body} /> : null}
      <HelpOptions elements={elements} pageType={page.page_type} onPress={pressOption} />
    </>
  );
  // Handed to the list as its footer, so the buttons come after the orders when there are some to
  // pick.
  const outro = (
    <>
      <HelpButtons elements={elements} pageType={page.page_type} onPress={pressButton} />
      {page.page_misc?.sub_questions_text ? (
        <Text allowFontScaling style={styles.subQuestions}>
          {page.page_misc.sub_questions_text}
        </Text>
      ) : null}
      <FeedbackQuestions
        // The answers belong to this showing of the page.
        key={showing}
        page={page}
        wait={help.wait}
        onDone={(message, isErrorMessage = false) => setToast({ message, isErrorMessage })}
      />
    </>
  );
  // The header lies over the list, so its measured height becomes the list's top offset. The
  // sheet's own close button is hidden because the header draws one. In the error view a guest
  // gets the sign-in button only for a page meant for customers; all other failures offer a retry.
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={page.header || I18n.t("help_title")}
      hideCloseButton
      shouldHandleKeyboard
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <View style={styles.screen}>
          <HelpHeader
            help={help}
            search={search}
            navigator={navigator}
            onClose={close}
            shouldBlurHeader={scrolled === showing}
            onHeight={setHeaderHeight}
          />
          <FeedbackView
            state={screenState}
            offsetHeader="none"
            errorView={{
              message: help.message,
              // Screens open beneath a sheet: the help makes way for the sign-in.
              ...(help.isForCustomers && isGuest
                ? { buttonText: I18n.t("sign_in"), buttonAction: () => leaveFor(signIn) }
                : { buttonText: I18n.t("retry"), buttonAction: help.retry }),
            }}
          >
            {() => (
              <OrderList
                choice={help.orders}
                searchText={search.applied}
                onPress={pickOrder}
                offsetTop={headerHeight}
                onScroll={(y) => setScrolled(y > 0 ? showing : undefined)}
                header={intro}
                footer={outro}
              />
            )}
          </FeedbackView>
          {toast ? (
            <Toast
              key={toast.message}
              {...toast}
              position="top"
              onHide={() => setToast(undefined)}
              style={styles.toast}
            />
          ) : null}
        </View>
      )}
    </Overlay>
  );
}

/**
 * Kept outside the component so that HtmlView gets the same stylesheet object on every render.
 */
const bodyStyle = { p: styles.bodyText };
