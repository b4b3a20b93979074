import { api } from '@/api/api';
import { codesByColor } from '@/config/enums/enumTable';
import { colorBy } from '@/kit/display/colorBy';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { BarLink } from '@/kit/screen/BarLink';
import { ListScreen } from '@/kit/screen/ListScreen';
import { Authority } from '@/stores/Authority';
import { STATUS } from './EnterpriseRecord';

declare module '@/services/screens' {
  interface Screens {
    EnterpriseList: undefined;
  }
}

const stateColor = colorBy(codesByColor(STATUS), 'green');

const add = (
  <BarLink
    title="添加企业"
    code={Authority.enterprise.enterpriseAdd}
    color="white"
    onPress={() => $navigate('EnterpriseCreate')}
  />
);

/** Lists the enterprises that we deal with. */
export const EnterpriseList = () => (
  <ListScreen
    title="企业管理"
    titleBar={{ rightComponent: add }}
    load={api.enterprise.page}
    search={{ key: 'name', placeholder: '请输入企业名称' }}
    card={({ id, name, legalPerson, unifiedSocialCreditCode, verifyState, verifyStateDesc }) => (
      <InfoCard
        showAvatar={false}
        onPress={() => $navigate('EnterpriseDetail', { id })}
        header={{
          title: name || '-',
          titleNumberOfLines: 3,
          subTitle: [legalPerson, unifiedSocialCreditCode].filter(Boolean).join(' '),
          label: [{ name: verifyStateDesc, color: stateColor(verifyState) }],
        }}
      />
    )}
  />
);
