/*
 * Draws the stories inside the gallery's phone. StoryScreen takes the name from the address,
 * Stories waits for the loaded stories under Suspense and lists the states meant for the current
 * look, and Crash surrounds each state to catch what it throws while rendering.
 */
import { Component, type ReactNode, Suspense, use } from "react";
import { View } from "react-native";
import MoneyThemeManager from "../../marketplaces/money/theme/MoneyTheme";
import { SafeArea } from "../../src/device/SafeArea";
import type { Story } from "../../src/kit/gallery";
import { ScrollView } from "../../src/kit/ScrollView";
import { Text } from "../../src/kit/Text";
import { Marketplace } from "../../src/marketplace/Marketplace";
import { StyleSheet } from "../../src/theme/StyleSheet";
import { ThemeManager } from "../../src/theme/ThemeManager";
import { look, looks, useStory } from "./address";
import { loadStories } from "./stories";

/** The phone's screen: one component in its states, or all of them one below the other. */
export default function StoryScreen() {
  // The name is also the key of the ScrollView, so another story mounts everything below anew,
  // including any Crash that still shows a failure.
  const name = useStory();
  return (
    <ScrollView
      key={name}
      offsetHeader="none"
      style={[
        { paddingTop: ThemeManager.metrics.statusBarHeight() },
        // Its fields are white.
        Marketplace.isMoney() && { backgroundColor: MoneyThemeManager.colors.ghostWhiteColor() },
      ]}
      contentContainerStyle={{ paddingBottom: SafeArea.getBottom() }}
    >
      <Suspense>
        <Stories name={name} />
      </Suspense>
    </ScrollView>
  );
}

/**
 * A state without shops shows in every look. Otherwise the marketplace key is compared and not the
 * look's name: for the look "instant", shops must include "zarninstant".
 */
const showsHere = ({ shops }: Story["states"][number]) => shops?.includes(looks[look]) ?? true;

function Stories({ name }: { name: string | undefined }) {
  // use suspends until the promise is fulfilled, and it needs the same promise when React renders
  // again; a new one on each render would keep the screen waiting.
  return use(loadStories(name)).map(({ title, isWide, states }) => (
    <View key={title} style={styles.story}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {states.filter(showsHere).map(({ name: state, render: State }) => (
        <View key={state}>
          <Text style={styles.name}>{state}</Text>
          <View style={!isWide && styles.state}>
            <Crash>
              <State />
            </Crash>
          </View>
        </View>
      ))}
    </View>
  ));
}

/** One broken state leaves the others as they are. */
class Crash extends Component<{ children: ReactNode }, { message?: string }> {
  override state: { message?: string } = {};

  /**
   * React calls this when something below throws during rendering, and merges the result into the
   * state. Errors from event handlers do not come here.
   */
  static getDerivedStateFromError = (error: unknown) => ({ message: String(error) });

  override render() {
    // Compared with undefined and not for truth, because a thrown empty string gives an empty
    // message and must still count as a failure. Rendering the children again would only throw
    // again.
    const { message } = this.state;
    return message === undefined ? this.props.children : <Text style={styles.failure}>{message}</Text>;
  }
}

const styles = StyleSheet.create({
  story: { paddingBottom: 32 },
  title: { marginTop: 12, marginHorizontal: 16, fontSize: 20, fontWeight: "bold", color: "$blackColor" },
  name: { marginTop: 20, marginBottom: 8, marginHorizontal: 16, fontSize: 12, color: "$grayColor" },
  state: { marginHorizontal: 16 },
  failure: { color: "$redColor" },
});
