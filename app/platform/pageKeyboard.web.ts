export const pagesAvoidKeyboard = true;
