import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ReadReport } from '@/components/reports/TableReport';
import { Figures } from '@/components/reports/TableReport';
import type { Column } from '@/components/tables/DataTable';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { wasLate } from './rules';
import type { GembaHandlingEntry } from './types';

const columns: Column<GembaHandlingEntry>[] = [
  {
    title: 'NGƯỜI TẠO',
    width: 28,
    text: ({ vanDe: { nguoiTao } }) => phrase`${nguoiTao.hoTen}\n${nguoiTao.tenChucVu}`,
  },
  { title: 'HẠN XỬ LÝ', width: 26, text: ({ vanDe }) => formatDate(vanDe.hanXuLy, 'DD/MM HH:mm') },
  { title: 'NỘI DUNG', width: 46, text: ({ vanDe }) => vanDe.noiDung },
];

const framedIfLate = (entry: GembaHandlingEntry, row: ReactElement) =>
  wasLate(entry) ? <View style={styles.late}>{row}</View> : row;

const open = ({ vanDe: { id } }: GembaHandlingEntry) => id > 0 && navigate('GembaWalkDetail', { id });

/** Findings that a person has to handle or has handled; those handled late have a red frame. */
export const HandlingTable = ({ entries, of }: { entries: GembaHandlingEntry[]; of: ReadReport }) => (
  <Figures
    columns={columns}
    rows={entries}
    onRowPress={open}
    wrapRow={framedIfLate}
    dataSource={of}
    onRefresh={of.reload}
  />
);

const styles = StyleSheet.create({ late: { borderColor: AppColors.red, borderWidth: 2 } });
