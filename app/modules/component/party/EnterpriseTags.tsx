import { useRef } from 'react';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { FieldError } from '@/form/FieldError';
import { FieldNote } from '@/form/FieldNote';
import { color } from '@/VyComponent/base/theme';
import { tagColors } from '@/kit/display/tagColors';
import { useRequest } from '@/kit/screen/useRequest';
import { type EnterpriseTag, reasonText } from './reasonedTags';

interface EnterpriseTagsProps {
  /** The tags that came with the record. */
  known?: readonly EnterpriseTag[] | null;
  /** The value of the field. It only has a registry code if the user has picked it since the form was opened. */
  picked?: { unifiedSocialCreditCode?: string } | null;
}

/** Notes on an enterprise, such as tax debts, under the field in which it is chosen. */
export function EnterpriseTags({ known, picked }: EnterpriseTagsProps) {
  // The tags are loaded again for each pick.
  const last = useRef({ picked, count: 0 });
  if (last.current.picked !== picked) last.current = { picked, count: last.current.count + 1 };
  const code = picked?.unifiedSocialCreditCode;
  return code ? <FoundTags key={last.current.count} code={code} /> : <Tags tags={known} />;
}

function FoundTags({ code }: { code: string }) {
  const { data, failure, refresh } = useRequest(() =>
    api.enterprise.getEnterpriseTags({ unifiedSocialCreditCode: code }),
  );
  return failure ? (
    <FieldError message={`企业标签加载失败：${failure}`} onRetry={() => void refresh()} />
  ) : (
    <Tags tags={data} />
  );
}

const Tags = ({ tags }: { tags?: readonly EnterpriseTag[] | null }) =>
  toList<EnterpriseTag>(tags).map((tag, index) => (
    <FieldNote
      key={index}
      text={reasonText(tag)}
      color={tagColors(tag.color ?? '', {}).color ?? (tag.color || color.text_tertiary)}
    />
  ));
