import { Bar, Caption, Image, MainButton, Piece, View } from '../kit';
import type { LayoutNode } from '../kit/jsx-runtime';

/** The first screen shows before the kit's atlas is there: its pieces lie in a small one. */
function early(node: LayoutNode): LayoutNode {
  const { skin } = node.props;
  if (skin) node.props.skin = skin.replace('Common/', 'LoginLoading/');
  node.child?.forEach(early);
  return node;
}

export default early(
  <View width={720} height={1280}>
    <Image skin="res/Image/Login/miniloadingBg.jpg" width={720} height={1280} />
    <Piece kind="shade" y={960} width={720} height={320} />
    <MainButton var="btnRetry" label="重试" x={245} y={1016} visible={false} />
    <Caption var="labPercent" text="正在准备舞台…" y={1110} width={720} align="center" />
    <Bar var="progressBar" back="money" x={90} y={1156} width={540} height={34} />
  </View>,
);
