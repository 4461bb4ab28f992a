/** Phones show this page in a web view, from the web application. */
export const openWebForm = () => false;
