/*
 * Runs the conversation about one return: it loads the messages, looks for new ones while the
 * screen is visible, and posts the customer's text or photo. The record from useRecord drives the
 * list, the header button and the closed state, and every reload goes through its load function.
 * Text and photos share send, which prepares the content, posts it and then reloads the thread.
 * Two refs keep the work apart: isSending blocks a second post and also holds back the timed look,
 * while isLooking keeps timed looks from overlapping. Once the record says isReported, the input
 * gives way to a closing text and the header button goes.
 */
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from "react";
import { Alert, AppState, Keyboard } from "react-native";
import { type PickedPhoto, platform } from "../../../platform";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useRecord } from "../../api/useRecord";
import { takePhoto } from "../../device/takePhoto";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { Loader } from "../../kit/Loader";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { useKeyboardIsVisible } from "../../kit/useKeyboardIsVisible";
import { Validation } from "../../kit/Validation";
import type { ScreenProps } from "../../navigation/screens";
import type { StoreInfo } from "../../navigation/storeInfo";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ReturnsService } from "../ReturnsService";
import { MessageBubble } from "./MessageBubble";
import { MessageInput } from "./MessageInput";
import { styles } from "./styles";

export interface ReturnSellerMessagesScreenProps extends ScreenProps {
  /**
   * Identifies the record to load, and is sent as returnItemNr with messages and with the request
   * for an upload address.
   */
  returnNumber: string;
  /** The customer has seen what the seller wrote. */
  resetMessagesCount?: () => void;
  headerSettings?: StoreInfo;
}

/** How often to look for an answer. */
const untilNextLook = 3000;

/** The customer and the seller talk about a return. */
export function ReturnSellerMessagesScreen(props: ReturnSellerMessagesScreenProps) {
  const { navigator, returnNumber, resetMessagesCount } = props;
  const { data, screenState, message, load } = useRecord(ReturnsService.getSellerMessages, returnNumber);
  const [messageInput, setMessageInput] = useState("");
  const [isLoading, setLoading] = useState(false);
  // Filled by the bubbles through addBackImageUrls, not from the record, so the gallery holds the
  // pictures that bubbles have reported so far.
  const [imageUrls, setImageUrls] = useState<readonly string[]>([]);
  // A ref changes at once, whereas isLoading reaches the handlers with the next render. The ref
  // therefore guards against double sending, and the state draws the loader and disables the
  // input.
  const isSending = useRef(false);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // The list is not mounted while FeedbackView shows its loader or error, hence the optional
  // steps. It also runs when the content changes size, which keeps the newest message in view.
  const scrollToEnd = () => list.current?.scrollViewRef?.scrollToEnd({ animated: false });
  const isKeyboardVisible = useKeyboardIsVisible(scrollToEnd);
  // A boolean, so that effects depending on it run when the first record arrives and not again for
  // every new record the timer brings.
  const hasLoaded = data !== undefined;
  const isReported = data?.isReported === true;

  // As an effect event it calls the latest resetMessagesCount without being a dependency, so a new
  // callback from the opener does not report the messages as seen again.
  const tellOpener = useEffectEvent(() => resetMessagesCount?.());
  useEffect(() => {
    if (hasLoaded) tellOpener();
  }, [hasLoaded]);

  const isLooking = useRef(false);
  // The timer below is set up once, yet this reads the current screenState and load at each tick.
  // If a look starts at 3 s and takes 7 s, the ticks at 6 s and 9 s return early and the next look
  // starts at 12 s.
  const lookForAnswer = useEffectEvent(async () => {
    const isIdle = screenState === ScreenState.SUCCESS && !isSending.current;
    // A slow answer is waited for, or none would ever count.
    if (!isIdle || isLooking.current || AppState.currentState === "background") return;
    isLooking.current = true;
    await load(ScreenState.REFRESHING);
    isLooking.current = false;
  });
  useVisibleEffect(() => {
    const timer = setInterval(() => void lookForAnswer(), untilNextLook);
    // Without this, each return to the screen would add another timer beside the old one.
    return () => clearInterval(timer);
  }, []);

  // The overlay gets a callback to reload the thread, since a change made there reaches this
  // screen through a fresh record.
  const openMessageOptions = useEffectEvent(() => {
    const reloadSellerMessages = () => void load(ScreenState.RELOADING);
    void navigator.showOverlay({
      screen: "zarn.ReturnsSellerMessagesReportOverlayScreen",
      passProps: { returnNumber, reloadSellerMessages },
    });
  });
  // Waits for the first record, because until then isReported is false merely for lack of data and
  // the button would appear too early.
  useEffect(() => {
    if (!hasLoaded) return;
    const name = "zarn.HeaderImageButton";
    const passProps = {
      image: ThemeManager.icons.optionsIcon,
      imageStyle: { width: 24, height: 24 },
      onPress: () => openMessageOptions(),
    };
    // An empty list is passed on purpose: merged options leave alone what they don't mention, so
    // leaving rightButtons out would keep the old button.
    const rightButtons = isReported ? [] : [{ id: name, component: { name, passProps } }];
    platform.navigation.mergeOptions(navigator.componentId, { topBar: { rightButtons } });
  }, [navigator, hasLoaded, isReported]);

  /** One message at a time: a second press sends nothing. */
  const send = async (prepare: () => Promise<{ content: string; type: "text" | "image" }>) => {
    if (isSending.current) return;
    // Set before the first await, so a press that comes before the next render already finds it.
    isSending.current = true;
    setLoading(true);
    try {
      // prepare runs inside the try, so a failed upload is reported in the same way as a failed
      // post, and nothing is posted after it.
      await ReturnsService.sendMessage({ returnItemNr: returnNumber, ...(await prepare()) });
      // Reached after a successful post; on failure the draft stays in the field for another try.
      setMessageInput("");
      // Not awaited: sending ends here, and the thread refreshes on its own.
      void load(ScreenState.RELOADING);
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    isSending.current = false;
    setLoading(false);
  };
  const onSubmit = () => {
    if (messageInput) {
      // A text that fails validation is explained in an alert and stays in the field. An empty one
      // just closes the keyboard.
      const error = Validation.getSellerMessagesError(messageInput);
      if (error) Alert.alert(I18n.t("attention"), error, [{ text: I18n.t("alert_ok") }]);
      else void send(async () => ({ content: messageInput, type: "text" }));
    }
    Keyboard.dismiss();
  };
  // Three steps in a fixed order: ask for an address, upload the photo to it, then let send post
  // that address as an image message.
  const getSignedUrlAndUploadImage = (photo: PickedPhoto) =>
    send(async () => {
      const request = { returnItemNr: returnNumber, fileExtension: "png" } as const;
      const { url } = (await ReturnsService.getConsumerMessagesSignedUrl(request)).data;
      if (!url) throw new Error("The photo has no address");
      await ReturnsService.uploadReturnImage(photo, url);
      return { content: url, type: "image" };
    });
  const onImageUploadPressed = async () => {
    Keyboard.dismiss();
    // A failure while taking the photo counts as no photo: nothing is sent and no error appears.
    const photo = await takePhoto().catch(() => undefined);
    if (photo) await getSignedUrlAndUploadImage(photo);
  };
  const showImageGallery = () => {
    if (imageUrls.length === 0) return;
    void navigator.showModal({
      screen: "zarn.ImageGalleryScreen",
      passProps: { images: imageUrls, currentSelected: 0, type: "" },
    });
  };
  // The updater form matters because several bubbles can report before the next render. With
  // ["a"], reporting "a" or an empty text returns the same array, so React has nothing to redraw,
  // while "b" gives ["a", "b"].
  const addBackImageUrls = (url: string) =>
    setImageUrls((urls) => (!url || urls.includes(url) ? urls : [...urls, url]));

  return (
    <ScreenView style={styles.screen}>
      <KeyboardAwareView style={styles.screen}>
        <FeedbackView
          state={screenState}
          offsetHeader="none"
          renderLoader={() => <ProgressLoader offsetHeader="none" />}
          errorView={{ message, buttonAction: () => void load() }}
        >
          {() => (
            <>
              {data?.expectedResponse && !isReported ? (
                <Text style={styles.banner}>{data.expectedResponse}</Text>
              ) : null}
              <ScrollView
                ref={list}
                offsetHeader="none"
                keyboardShouldPersistTaps="handled"
                onContentSizeChange={scrollToEnd}
                style={styles.screen}
                contentContainerStyle={styles.messages}
              >
                {present(data?.messages).map((one, index) => (
                  <MessageBubble
                    key={`${index} ${one.content}`}
                    message={one}
                    sellerName={data?.sellerName}
                    onPressImage={showImageGallery}
                    addBackImageUrls={addBackImageUrls}
                  />
                ))}
              </ScrollView>
              {isReported ? (
                <Text style={styles.closed}>{I18n.t("return_conversation_reported")}</Text>
              ) : (
                <MessageInput
                  text={messageInput}
                  disabled={isLoading}
                  onChangeText={setMessageInput}
                  onSubmit={onSubmit}
                  onImageUploadPressed={onImageUploadPressed}
                  style={isKeyboardVisible && styles.inputAboveKeyboard}
                />
              )}
            </>
          )}
        </FeedbackView>
      </KeyboardAwareView>
      {isLoading ? <Loader style={styles.loader} /> : null}
    </ScreenView>
  );
}
