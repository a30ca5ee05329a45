import { DarkCard, Frame, GainButton, Image, MainButton, Mask, Piece, turning, View, type ViewProps } from '../../kit';

const raysId = 1;

interface GiftProps extends ViewProps {
  headline: string;
  picture: string;
  /** The names of the backdrop and of the two buttons. */
  back: string;
  take: string;
  double: string;
}

/** A gift in its rays, to take as it is or doubled by a share. Its children say what it holds. */
export const Gift = ({ headline, picture, back, take, double, children }: GiftProps) => (
  <View width={720} height={1280} animations={[turning(raysId, 16)]}>
    <Mask var={back} alpha={0.75} />
    <Frame x={60} y={260} width={600} height={700}>
      <Piece compId={raysId} kind="rays" x={300} y={280} width={620} height={620} anchorX={0.5} anchorY={0.5} />
      <DarkCard y={400} width={600} height={280} />
      <Image skin={headline} x={300} y={50} anchorX={0.5} anchorY={0.5} />
      <Image skin={picture} x={150} y={140} width={300} height={300} />
      {children}
      <GainButton var={take} label="领取" x={50} y={570} height={76} />
      <MainButton var={double} label="分享双倍" x={320} y={570} height={76} />
    </Frame>
  </View>
);
