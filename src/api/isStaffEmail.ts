/*
 * Tells staff accounts by the domain after the last @.
 */
import config from "./altConfig";

/**
 * Without an @, lastIndexOf gives -1 and slice(0) keeps everything, so the bare domain would pass
 * but for the last check.
 */
export const isStaffEmail = (email = ""): boolean =>
  email.slice(email.lastIndexOf("@") + 1).toLowerCase() === config.staffEmailDomain && email.includes("@");
