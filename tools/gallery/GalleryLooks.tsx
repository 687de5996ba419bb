/*
 * Lays out text styles, state chips, figures and button bars side by side so that their looks can
 * be compared. Most of the page is fixed data with buttons that do nothing. Two sections are live
 * and keep their own state: Refusal asks for a reason in a sheet, and Empty moves a list between
 * empty and filled.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { IconButton } from '@/components/buttons/IconButton';
import { TextSheet } from '@/components/layers/TextSheet';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { StateChip, type Tone } from '@/components/rows/StateChip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FormScrollView } from '@/platform/keyboard';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { Section } from './Section';

/** Components that make the app look uniform: texts, states, and buttons by purpose. */
export default function GalleryLooks() {
  // The text samples are read from AppTexts itself, so a style added there shows up here without
  // an edit; only onColour gets a coloured ground behind it. The strip includes a figure whose
  // value is undefined, to show a missing number beside real ones. The first bar tells buttons
  // apart by role, with one left at the default, and the second by fill.
  return (
    <FeatureScreen title="Looks">
      <FormScrollView contentContainerStyle={{ padding: AppMetrics.padding / 2 }}>
        <Section title="AppTexts">
          {Object.entries(AppTexts).map(([name, style]) => (
            <Text key={name} style={[style, name === 'onColour' && styles.ground]}>
              {name}: Phiếu xuất 1.250
            </Text>
          ))}
        </Section>
        <Section title="StateChip">
          <View style={styles.row}>
            {Object.entries(states).map(([tone, name]) => (
              <StateChip key={tone} tone={tone as Tone} name={name} />
            ))}
          </View>
        </Section>
        <Section title="FigureStrip">
          <FigureStrip
            figures={[
              { label: 'Đã kiểm', value: 1250 },
              { label: 'Đạt', value: '98%', color: AppColors.deepAccent },
              { label: 'Chưa tải được', value: undefined },
            ]}
          />
        </Section>
        <Section title="ButtonBar">
          <ButtonBar
            buttons={[
              { label: 'Từ chối', role: 'refuse', onPress: nothing },
              { label: 'Sao chép', role: 'other', onPress: nothing },
              { label: 'Phê duyệt', onPress: nothing },
            ]}
          />
          <ButtonBar
            buttons={[
              { label: 'Cam', fill: AppColors.orangeMVA, onPress: nothing },
              { label: 'Rêu', fill: AppColors.deepAccent, onPress: nothing },
              { label: 'Lục', fill: AppColors.green, onPress: nothing },
            ]}
          />
        </Section>
        <Refusal />
        <Empty />
      </FormScrollView>
    </FeatureScreen>
  );
}

/**
 * Used by the component above its declaration. That works because the component body runs only
 * after the whole module has been evaluated; using it in a top-level expression further up would
 * throw.
 */
const nothing = () => {};

/**
 * Typing the keys as Tone makes the compiler demand a name for each tone, so a new tone cannot be
 * forgotten here. Object.entries widens the keys to string, which is why the chips cast them back.
 */
const states: Record<Tone, string> = {
  waits: 'Chờ duyệt',
  done: 'Đã duyệt',
  refused: 'Không duyệt',
  draft: 'Đang lập',
};

function Refusal() {
  // Visibility and reason are separate, so dismissing the sheet keeps the reason given earlier.
  // The validate callback returns a message to object and undefined to accept: a text of three
  // spaces trims to nothing and gets the message.
  const [asks, setAsks] = useState(false);
  const [reason, setReason] = useState('');
  return (
    <Section title="IconButton, TextSheet">
      <View style={styles.row}>
        <IconButton icon="close-circle" label="Từ chối phiếu" onPress={() => setAsks(true)} />
        <IconButton
          icon="trash-outline"
          label="Xóa phiếu"
          color={AppColors.danger}
          disabled
          onPress={nothing}
        />
        <Text style={AppTexts.note} testID="reason">
          {reason || 'Chưa từ chối'}
        </Text>
      </View>
      <TextSheet
        visible={asks}
        onClose={() => setAsks(false)}
        title="Từ chối phiếu"
        about="phiếu"
        placeholder="Lý do"
        multiline
        validate={text => (text.trim() ? undefined : 'Vui lòng nhập lý do')}
        button="Gửi lý do"
        onSave={text => {
          setReason(text);
          // The sheet's visible prop follows asks, so saving has to lower it here as well as store
          // the text.
          setAsks(false);
        }}
      />
    </Section>
  );
}

function Empty() {
  // Moves between no trucks and exactly one. The empty list offers the step that adds it, and the
  // removal button exists only while there is something to remove, so the empty state can be
  // reached again.
  const [trucks, setTrucks] = useState<string[]>([]);
  return (
    <Section title="nextStep">
      <View style={styles.list}>
        <AppFlatList
          data={trucks}
          renderItem={({ item }) => <Text style={AppTexts.body}>{item}</Text>}
          emptyText="Chưa có xe nào"
          nextStep={{ label: 'Thêm xe', onPress: () => setTrucks(['51C-12345']) }}
        />
      </View>
      {trucks.length > 0 && <AppButton label="Bỏ xe" role="refuse" onPress={() => setTrucks([])} />}
    </Section>
  );
}

/**
 * The list style's fixed height gives the truck list a bounded viewport of its own inside the
 * scrolling page.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: AppColors.secondary2 },
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8) },
  list: { height: scaleSize(140) },
});
