/*
 * A stay on a slot whose effect is a wonder returns a heal sized by param1 of the level row; any
 * other slot returns an empty list.
 */
namespace ZarnGame;

/// <summary>Heals its holder on wonder slots.</summary>
public class Corvin_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    public override List<DisplayActionBase>? OnStaySlot(PlayerBase player, MapSlotCoordinate coordinate, BattleModel model) =>
        model.mapData.getSlot(coordinate)!.SlotEffect is MapSlotEffect_Wonder
            ? [GoesOff(player), new ReceiveDamageDA(player.playerIndex, SkillDamage.Heal(player.playerIndex, passiveCardLevel.param1))]
            : [];
}
