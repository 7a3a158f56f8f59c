/** The ground of the wheel's screens. */
export const WHEEL_YELLOW = "#F5E309";
export const WHEEL_RED = "#DE1122";

const ground = (color: string) => ({ layout: { backgroundColor: color, componentBackgroundColor: color } });

export const yellowScreen = ground(WHEEL_YELLOW);
/** For the screens that are pushed over the wheel. */
export const darkScreen = ground("#161A22");
