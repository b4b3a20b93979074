import { api } from '@/api/api';
import { toList } from '@/api/soundReply';
import { FieldError } from '@/form/FieldError';
import { FieldNote } from '@/form/FieldNote';
import { color } from '@/VyComponent/base/theme';
import { tagColors } from '../display/tagColors';
import { useRequest } from '../screen/useRequest';
import { type EnterpriseTag, reasonText } from './reasonedTags';

interface EnterpriseTagsProps {
  /** Those that came with a record. */
  known?: readonly EnterpriseTag[] | null;
  /** The enterprise's code in the public registry, by which they are found otherwise. */
  code?: string;
}

/** What is to be known of an enterprise before anything is agreed with it, under the field where it is chosen. */
export const EnterpriseTags = ({ known, code }: EnterpriseTagsProps) =>
  known || !code ? <Tags tags={known} /> : <FoundTags key={code} code={code} />;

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
