/** On a device a new screen moves in from the side, and a sheet takes no touch until it has arrived. */
export const coverLastPress = () => {};
