/** Phones show the page of the web application. */
export const openWebForm = () => false;
