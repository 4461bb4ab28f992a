/** Phones show the form in a web view, from the web application. */
export const openWebForm = (openApplication: () => void) => openApplication();
