import dayjs from "dayjs";
import ar from "dayjs/locale/ar";

/** The date library's own Arabic calls noon "in the morning". */
const arabic = { ...ar, meridiem: (hour: number) => (hour < 12 ? "ص" : "م") };
dayjs.locale(arabic, undefined, true);
