export const deviceBrands = [
  { id: '601', name: '徐工' },
  { id: '602', name: '三一' },
  { id: '603', name: '中联' },
  { id: '604', name: '柳工' },
];
