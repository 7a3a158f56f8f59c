/*
 * Shows the pull to load again with a pretended load that ends after a second and brings one more
 * message.
 */
import { useState } from "react";
import { View } from "react-native";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { FlatList } from "./FlatList";

function Pulled() {
  const [count, setCount] = useState(5);
  const [isLoading, setLoading] = useState(false);
  const refresh = () => {
    setLoading(true);
    setTimeout(() => {
      setCount((known) => known + 1);
      setLoading(false);
    }, 1000);
  };
  // Numbers run down from count: 5 gives 5, 4, 3, 2, 1, and after a pull 6 stands first. The
  // number is also the key, so known rows keep theirs.
  return (
    <View style={{ height: 240 }}>
      <FlatList
        offsetHeader="none"
        data={Array.from({ length: count }, (_, index) => count - index)}
        keyExtractor={String}
        renderItem={({ item }) => <Text style={{ padding: 16 }}>Message {item}</Text>}
        refreshing={isLoading}
        onRefresh={refresh}
      />
    </View>
  );
}

export default {
  title: "FlatList",
  isWide: true,
  states: [{ name: "Pull to load again", render: () => <Pulled /> }],
} satisfies Story;
