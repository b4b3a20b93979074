import { StyleSheet } from 'react-native';
import { REVIEW_TYPE } from '@/config/enums/contractReview';
import { optionFilter } from '@/kit/filters/optionFilter';
import { TagRow } from '@/kit/display/TagRow';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { ListPage } from '@/kit/screen/ListPage';
import { px2dp } from '@/VyComponent/base/metrics';
import { reviewTags, submissionTime } from './ContractReviewItem';
import { type SignerKind, signerKinds } from './signerKinds';

const filters = [optionFilter('auditType', '审批类型', REVIEW_TYPE)];

/** Lists the signers of one kind that are waiting for a review. */
export const SignerList = ({ type }: { type: SignerKind }) => (
  <ListPage
    load={signerKinds[type].list}
    filters={filters}
    totalLead="待审核："
    totalTitle=""
    showsZeroTotal
    card={signer => (
      <InfoCard
        showAvatar={false}
        horizontalLayout
        labelWidth="70px"
        onPress={() => $navigate('ContractReviewDetail', { type, data: signer })}
        header={{
          title: type === 'ENTERPRISE' ? signer.enterpriseName : signer.contractSignerName,
          titleNumberOfLines: 3,
        }}
        content={[
          { name: 'BD:', value: signer.salesBdName },
          { name: '提交时间:', value: submissionTime(signer) },
        ]}
        customContent={() => <TagRow tags={reviewTags(signer)} style={styles.tags} />}
      />
    )}
  />
);

const styles = StyleSheet.create({ tags: { marginTop: 0, paddingHorizontal: px2dp(12) } });
