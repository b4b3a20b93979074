/** The field for the reason for a rejection: `{ reason: { title: '驳回原因', ...reasonField } }`. */
export const reasonField = {
  valueType: 'textArea',
  required: true,
  maxLength: 200,
  showCount: true,
  numberOfLines: 4,
} as const;
