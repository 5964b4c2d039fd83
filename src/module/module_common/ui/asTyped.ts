/** For what must stand letter by letter: the phone's keyboard neither capitalises nor corrects it. */
export const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const;
