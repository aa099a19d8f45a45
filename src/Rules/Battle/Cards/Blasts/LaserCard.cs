/*
 * Chooses between two damage values by turn: with param2 10, turn 10 still deals param1 and turn
 * 11 deals param3.
 */
namespace ZarnGame;

/// <summary>Hits harder late in the battle.</summary>
public class LaserCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var numbers = cardLevelExcel!;
        var damage = model.turnCount > (int)numbers.param2 ? numbers.param3 : numbers.param1;
        return [new ReceiveDamageDA(input.targetPlayerIndex, Damage(EDamageSourceType.Other, (int)damage, input))];
    }
}
