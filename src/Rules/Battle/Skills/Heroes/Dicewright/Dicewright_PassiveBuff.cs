/*
 * A stay on a slot whose GivesCard is true returns a mana gain, any other slot an empty list.
 */
namespace ZarnGame;

/// <summary>Mana for stops on slots that give cards.</summary>
public class Dicewright_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    /// <summary>
    /// The cast drops fractions: 2.9 becomes 2.
    /// </summary>
    private readonly int mana = (int)levelRow.param1;

    public override List<DisplayActionBase>? OnStaySlot(PlayerBase player, MapSlotCoordinate coordinate, BattleModel model) =>
        model.mapData.getSlot(coordinate)!.GivesCard ? [GiveMana(mana)] : [];
}
