/*
 * Draws the cotton bins as a diagram of three columns and opens a bin when its cell is pressed.
 * One request without parameters supplies the cells; `titleOf` gives the headings and `renderCell`
 * the contents. There is no search here, hence the fixed empty text.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { LocationCell } from '@/components/locations/LocationCell';
import { LocationDiagram } from '@/components/locations/LocationDiagram';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { titleOf } from '../../diagram/diagram';
import { getTrucQuanBong } from '../requests';
import { linesOf } from '../rules';
import { CottonDiagramSlice } from '../slice';
import type { CottonCompartment } from '../types';

/**
 * Defined outside the component, so it stays the same function across renders. The percentage is
 * passed twice, as a number for the fill and as formatted text; `linesOf` puts a placeholder where
 * the material is missing.
 */
const renderCell = (cell: CottonCompartment) => (
  <LocationCell
    name={cell.ngan}
    stripColor={AppColors.secondary2}
    lines={linesOf(cell)}
    fill={{ percent: cell.phanTram, text: String(formatNumber(cell.phanTram)), half: 50 }}
    onPress={() => navigate('CottonDiagramDetailContainer', { id_ViTriKho: cell.id_ViTriKho })}
  />
);

/** All bins by row, with their fill levels. */
export default function CottonDiagramContainer() {
  const board = useFetch(getTrucQuanBong());
  return (
    <FeatureScreen slice={CottonDiagramSlice} title={Strings.screens.cotton.diagramCotton}>
      <LocationDiagram
        cells={board.data}
        columns={3}
        titleOf={titleOf}
        renderCell={renderCell}
        search=""
        dataSource={board}
      />
    </FeatureScreen>
  );
}
