/** For tests: takes the student half a world away, where lessons still stand at the school's hours. */
export const goAbroad = () => jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(12 * 60);
