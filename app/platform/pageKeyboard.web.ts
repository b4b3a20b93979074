export const pagesMakeWay = true;
