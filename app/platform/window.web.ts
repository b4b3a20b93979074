/** The page keeps its body phone-wide on a large window (see public/index.html); the app fills that body. */
export const screenW = document.body.clientWidth || window.innerWidth;
export const screenH = window.innerHeight;
export const screenRight = () => document.body.getBoundingClientRect().right;
