import { SVGRenderer } from 'echarts/renderers';
import type { Ref } from 'react';

export const painter = SVGRenderer;
export const Canvas = ({ ref }: { ref: Ref<HTMLDivElement>; pans: boolean }) => <div ref={ref} />;
