import { api } from '@/api/api';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import { OperatorPicker } from '@/modules/component/operator/OperatorPicker';
import { useParams } from '@/kit/screen/useParams';

declare module '@/services/screens' {
  interface Screens {
    SelectBot: {
      tenantId: string;
      operatorsList?: DeviceOperator[];
      setOperators: (chosen: DeviceOperator[]) => void;
    };
  }
}

/** Selects the machine operators (机手) who come along with a loaded machine. */
export function SelectBot() {
  const { tenantId = '', operatorsList, setOperators } = useParams<'SelectBot'>();
  return (
    <OperatorPicker<DeviceOperator>
      load={operatorInfo => api.enterConfirm.operatorList({ tenantId, operatorInfo })}
      chosen={operatorsList}
      empty="暂无机手"
      button="确认"
      onPick={chosen => {
        setOperators?.([...chosen]);
        $goBack();
      }}
    />
  );
}
