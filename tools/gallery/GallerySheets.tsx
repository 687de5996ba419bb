/*
 * Three independent sections, each with its own state, show data entry on one scrolling form: a
 * number typed as text, quantities limited by stock, and decisions about a document. The quantity
 * section does the most: its lines are edited through QuantityLines, checked against a shared rule
 * on sending, and the outcome is written below as text.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { DecisionBar } from '@/components/documents/DecisionBar';
import { NumberField } from '@/components/inputs/NumberField';
import { quantitiesToSend, type QuantityRule } from '@/components/quantities/quantities';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FormScrollView } from '@/platform/keyboard';
import { AppMetrics, AppTexts } from '@/theme';
import { formatNumber, readNumber } from '@/utils/numbers';

import { Section } from './Section';

/** Components for data entry. */
export default function GallerySheets() {
  return (
    <FeatureScreen title="Sheets">
      <FormScrollView contentContainerStyle={{ padding: AppMetrics.padding / 2 }}>
        <Numbers />
        <Rolls />
        <Decisions />
      </FormScrollView>
    </FeatureScreen>
  );
}

function Numbers() {
  // Held as the typed text, not as a number, so that unfinished input survives; readNumber
  // interprets it on each render, and a null or undefined result shows the fallback words.
  const [length, setLength] = useState('');
  return (
    <Section title="NumberField">
      <NumberField label="Chiều dài (m)" value={length} onChange={setLength} />
      <Text style={AppTexts.note}>Đọc được: {readNumber(length) ?? 'chưa là số'}</Text>
    </Section>
  );
}

interface Roll {
  roll_No: string;
  tenMau_VatTu: string;
  soLuong_Ton: number;
  soLuong_Xuat: number | string;
}

/**
 * Stock grows by 10 from roll to roll: R-101 has 48.5, R-102 has 58.5 and R-103 has 68.5. The
 * outgoing quantity starts at 0.
 */
const rolls = ['Xanh than', 'Trắng kem, phối viền đỏ đô', 'Đen'].map((tenMau_VatTu, index): Roll => ({
  roll_No: `R-${101 + index}`,
  tenMau_VatTu,
  soLuong_Ton: 48.5 + index * 10,
  soLuong_Xuat: 0,
}));

const rule: QuantityRule<Roll> = {
  field: 'soLuong_Xuat',
  // Each roll has a single limit, its own stock, so R-101 accepts at most 48.5 whatever the other
  // rolls hold.
  limitsOf: ({ soLuong_Ton }) => [{ most: soLuong_Ton, note: `Tối đa: ${formatNumber(soLuong_Ton)}` }],
  refusal: 'Nhập quá số lượng thực tế',
};

const labelOf = ({ roll_No }: Roll) => `Số lượng xuất ${roll_No}`;
const renderRoll = ({ roll_No, tenMau_VatTu, soLuong_Ton }: Roll) => (
  <>
    <Text style={AppTexts.strong}>{roll_No}</Text>
    <Text style={AppTexts.note}>
      {tenMau_VatTu} · tồn {formatNumber(soLuong_Ton)}
    </Text>
  </>
);

function Rolls() {
  const [lines, setLines] = useState(rolls);
  const [sent, setSent] = useState('Chưa xuất');
  // Filters what is shown, not what is sent: the full list of lines stays in this component.
  const [blackOnly, setBlackOnly] = useState(false);
  const send = () => {
    const { lines: taken, refusal } = quantitiesToSend(lines, rule);
    // A refusal takes the place of the list. Otherwise the taken lines are joined, so 5 from R-101
    // and 7 from R-102 read "R-101: 5, R-102: 7".
    setSent(refusal ?? taken.map(({ roll_No, soLuong_Xuat }) => `${roll_No}: ${soLuong_Xuat}`).join(', '));
  };
  // The key of QuantityLines changes with the filter, which mounts it afresh and drops whatever
  // state it held inside. Entered quantities outlive that because they are kept in lines here.
  return (
    <Section title="QuantityLines">
      <AppButton label={blackOnly ? 'Tất cả màu' : 'Chỉ màu đen'} onPress={() => setBlackOnly(!blackOnly)} />
      <QuantityLines
        key={String(blackOnly)}
        lines={lines}
        shows={({ tenMau_VatTu }) => !blackOnly || tenMau_VatTu === 'Đen'}
        rule={rule}
        labelOf={labelOf}
        renderLine={renderRoll}
        onChange={setLines}
      />
      <Text style={AppTexts.note} testID="sent">
        {sent}
      </Text>
      <AppButton label="Xuất kho" onPress={send} />
    </Section>
  );
}

/** Decisions about a document; their changes show at once. */
function Decisions() {
  // An edit stores a new object with the counter raised by one, so the text and the DecisionBar
  // both render from the changed record.
  const [bill, setBill] = useState({ soPhieu: 'PX-0021', sua: 0 });
  return (
    <Section title="DecisionBar">
      <Text style={AppTexts.note} testID="bill">
        {bill.soPhieu}, đã sửa {bill.sua} lần
      </Text>
      <DecisionBar
        record={bill}
        decisions={[
          { label: 'Sửa phiếu', open: ({ sua }) => setBill({ ...bill, sua: sua + 1 }) },
          { label: 'Ký phiếu', send: () => undefined },
        ]}
      />
    </Section>
  );
}
