import { Box, Page } from '../kit';
import { harbour, harbourLife, traffic } from '../kit/banquets';

export default (
  <Page title="跨服港" back="btn_close" backdrop={harbour} animations={[harbourLife]}>
    {traffic()}
    <Box var="tabContent" width={720} height={1280} mouseThrough />
    <Box var="tabNode" x={10} y={82} />
  </Page>
);
