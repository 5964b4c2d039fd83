/** Whether this is a mobile number of the mainland, written without blanks, dashes or country code. */
export const isPoneAvailable = (mobile: unknown) => /^1[2-9]\d{9}$/.test(String(mobile));
