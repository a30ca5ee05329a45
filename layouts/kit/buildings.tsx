/** What floats over a building of the company. */

import { SmallButton } from './buttons';
import { Box, type BoxProps, Image } from './engine';
import { Piece } from './pieces';
import { Caption } from './texts';

/** For `CompanyInLevelUpUI`. */
export const BuildingCountdown = (box: BoxProps) => (
  <Box width={250} height={124} {...box}>
    <SmallButton name="BtnFreeSpeedUp" tone="mint" label="免费加速" x={45} width={160} visible={false} />
    <Caption name="timeName" y={28} width={250} align="center" />
    <Box name="LeftTimeShow" y={64}>
      <Piece kind="pill_night" x={20} y={6} width={230} height={48} />
      <Image skin="CompanyLevelUp/works.png" width={60} height={60} />
      <Caption name="TextTime" x={60} width={180} height={60} align="center" valign="middle" />
    </Box>
  </Box>
);

/**
 * Name, label, tone, x and y of each button. The name goes into both the node's name and its
 * picture: "Detail" gives "BtnDetail" and "btnDetail.png". "LevelUp" and "SpeedUp" share the place
 * 108, 98, which is why the second starts hidden; whoever shows one must hide the other. Buttons
 * 96 wide at steps of 108 end at 216 + 96 = 312, the width of the box. `as const` keeps the tones
 * as literals, as `tone` demands.
 */
const actions = [
  ['Detail', '详情', 'sky', 0, 76],
  ['LevelUp', '升级', 'gold', 108, 98],
  ['SpeedUp', '加速', 'mint', 108, 98],
  ['Appoint', '委任', 'rose', 216, 76],
] as const;

/** For `CompanyMenuItem` and `CompanyBtns`. Of levelling up and speeding up, only one shows at a time. */
export const BuildingMenu = (box: BoxProps) => (
  <Box width={312} height={154} {...box}>
    {actions.map(([action, label, tone, x, y]) => (
      <SmallButton
        name={`Btn${action}`}
        label={label}
        tone={tone}
        x={x}
        y={y}
        width={96}
        visible={action !== 'SpeedUp'}
      >
        <Image skin={`CompanyLevelUp/btn${action}.png`} x={6} y={-76} width={84} height={84} solid />
      </SmallButton>
    ))}
  </Box>
);
