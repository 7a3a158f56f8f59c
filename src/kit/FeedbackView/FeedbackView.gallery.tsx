/*
 * Lists the looks of FeedbackView for the gallery. One story is made from each value of
 * ScreenState, so a new state turns up without an edit here; the message stories leave the state
 * out, which brings up the content.
 */
import { View } from "react-native";
import { ScreenState } from "../../store/states";
import type { Story } from "../gallery";
import { ScrollView } from "../ScrollView";
import { Text } from "../Text";
import { FeedbackView } from "./FeedbackView";

/**
 * FeedbackView takes a function as its children; an element would fail its typeof check and not be
 * drawn.
 */
const content = () => <Text style={{ padding: 24 }}>Your orders · طلباتك</Text>;

export default {
  title: "FeedbackView",
  isWide: true,
  states: [
    ...Object.values(ScreenState).map((state) => ({
      name: state,
      // DEFAULT and RESOLUTION leave the body blank here: the first has none, and the second is
      // given no renderResolution.
      render: () => (
        <FeedbackView state={state} errorView={{ buttonAction: () => undefined }} offsetHeader="none">
          {content}
        </FeedbackView>
      ),
    })),
    {
      name: "Message",
      render: () => (
        <FeedbackView message="This card has expired." offsetHeader="none">
          {content}
        </FeedbackView>
      ),
    },
    {
      name: "Message over a screen that scrolls behind its bar",
      // Without offsetHeader, Banner falls back to "header".
      render: () => (
        <View style={{ height: 260 }}>
          <FeedbackView message="This card has expired.">
            {() => <ScrollView>{content()}</ScrollView>}
          </FeedbackView>
        </View>
      ),
    },
    {
      name: "Success message",
      render: () => (
        <FeedbackView successMessage="Your address was saved." offsetHeader="none">
          {content}
        </FeedbackView>
      ),
    },
  ],
} satisfies Story;
