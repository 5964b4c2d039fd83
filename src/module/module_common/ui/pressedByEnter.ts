/** For the button that agrees: in a dialog or sheet the Enter key presses it unless another button has the focus. */
export const pressedByEnter = { dataSet: { enter: '' } };
