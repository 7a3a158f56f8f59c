/**
 * Names the haptic effects of Android, each with the string that stands for it. The table is
 * frozen, which also keeps its values as literal types.
 */
export const AndroidHapticsStyles = Object.freeze({
  CLOCK_TICK: "clockTick",
  CONFIRM: "confirm",
  CONTEXT_CLICK: "contextClick",
  GESTURE_END: "gestureEnd",
  GESTURE_START: "gestureStart",
  KEYBOARD_PRESS: "keyboardPress",
  KEYBOARD_RELEASE: "keyboardRelease",
  KEYBOARD_TAP: "keyboardTap",
  LONG_PRESS: "longPress",
  REJECT: "reject",
  VIRTUAL_KEY: "virtualKey",
  VIRTUAL_KEY_RELEASE: "virtualKeyRelease",
});
/**
 * The union of the values, such as "clockTick", not of the keys; a new entry above joins it by
 * itself.
 */
export type AndroidHapticsStyle = (typeof AndroidHapticsStyles)[keyof typeof AndroidHapticsStyles];
