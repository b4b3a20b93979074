export function greeting(hour = new Date().getHours()): string {
  if (hour < 5 || hour >= 19) return '晚上好';
  if (hour < 11) return '早上好';
  return hour < 13 ? '中午好' : '下午好';
}
