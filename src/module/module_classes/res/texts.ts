/**
 * Chinese titles under the keys that the class routes pass to `itn()`.
 */
export const classesTexts = { zh: { classes: '班级', classesDetail: '班级详情' } };
