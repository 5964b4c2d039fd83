/**
 * Holds the Chinese title of the page for choosing a school.
 */
export const campusTexts = { zh: { campus: '选择校区' } };
