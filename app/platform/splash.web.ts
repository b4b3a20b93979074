/** The page has a splash screen of its own (public/index.html). */
export const hideSplash = () => document.getElementById('splash')?.remove();
