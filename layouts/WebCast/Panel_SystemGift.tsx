import { Box, Caption, Garland, LightNote, Piece, Sheet, Shelf, ShelfNiches, shelfTop, WorthCell } from '../kit';

const line = { width: 720, align: 'center' } as const;

export default (
  <Sheet top={shelfTop} behind="closeBg" dim={0.05}>
    <Garland />
    <Caption text="直播间礼物" {...line} y={44} fontSize={34} />
    <ShelfNiches />
    <Shelf var="giftList">
      <WorthCell />
    </Shelf>
    <Box var="pagePointView" y={499} />
    <Piece kind="line" x={60} y={522} width={600} alpha={0.25} />
    <LightNote text="直播等级越高，观众能送的礼物越多。长按看详情" {...line} y={560} fontSize={22} />
  </Sheet>
);
