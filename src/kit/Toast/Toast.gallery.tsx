/*
 * Shows a success and an error toast, each kept for a minute so that it can be looked at. When a
 * toast has gone, its example takes it away, and the button then draws a new one that fades in
 * afresh.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "../Button";
import type { Story } from "../gallery";
import { Toast, type ToastProps } from "./Toast";

/** Stays long enough to be looked at. */
function Example(props: ToastProps) {
  const [isShown, setShown] = useState(true);
  return (
    <View style={{ height: 110 }}>
      <Button title="Again" onPress={() => setShown(true)} style={{ height: 50 }} />
      {isShown && <Toast {...props} toastDuration={60_000} onHide={() => setShown(false)} />}
    </View>
  );
}

export default {
  title: "Toast",
  states: [
    { name: "Success", render: () => <Example message="Your phone number is verified" /> },
    { name: "Error", render: () => <Example message="We couldn't send your review" isErrorMessage /> },
  ],
} satisfies Story;
