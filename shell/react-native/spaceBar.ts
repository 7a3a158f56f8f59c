/** Browsers press a real button by the space bar, react-native-web no control but those. */
const others = ":is([role=checkbox], [role=radio], [role=switch], [role=tab]):not(button)";

document.addEventListener("keydown", (event) => {
  const { key, target, repeat } = event;
  if (key !== " " || !(target instanceof HTMLElement) || !target.matches(others)) return;
  // The page would scroll.
  event.preventDefault();
  if (!repeat) target.click();
});
