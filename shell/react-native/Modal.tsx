/*
 * Draws its children through a portal into the phone's element, wherever the modal stands in the
 * tree. While visible it listens for the back button, but a press only asks the app to close: the
 * modal goes when `visible` becomes false.
 */
import { useEffect, useRef } from "react";
import { createPortal } from "react-dom";
import type { ModalProps } from "react-native";
import { StyleSheet, View } from "react-native-web";
import { BackHandler } from "./backHandler";
import { I18nManager } from "./I18nManager";
import { phone } from "./phone";

/** Covers the phone's screen, not the browser's window. */
export function Modal({
  visible = true,
  transparent = false,
  animationType = "none",
  onShow,
  onDismiss,
  onRequestClose,
  children,
}: ModalProps) {
  // Refreshed at each render, so that the effect can depend on `visible` alone and still call the
  // newest handlers.
  const handlers = useRef({ onShow, onDismiss, onRequestClose });
  handlers.current = { onShow, onDismiss, onRequestClose };

  useEffect(() => {
    if (!visible) return;
    const close = () => {
      handlers.current.onRequestClose?.(undefined as never);
      // True ends the press here, and listeners added earlier aren't asked.
      return true;
    };
    const back = BackHandler.addEventListener("hardwareBackPress", close);
    handlers.current.onShow?.(undefined as never);
    return () => {
      back.remove();
      // Runs when a visible modal is unmounted, too.
      handlers.current.onDismiss?.();
    };
  }, [visible]);

  if (!visible) return null;
  return createPortal(
    <div className={`phone-modal phone-modal-${animationType}`} role="dialog" aria-modal="true">
      <View
        {...{ dir: I18nManager.isRTL ? "rtl" : "ltr" }}
        style={[styles.page, transparent ? null : styles.opaque]}
      >
        {children}
      </View>
    </div>,
    phone(),
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, opaque: { backgroundColor: "#fff" } });
