/*
 * Lowers the target player's mana through a single ModifyManaDA, and counts as effective only
 * while that player has mana left.
 */
namespace ZarnGame;

/// <summary>Burns the target's mana.</summary>
public class WildFireCard : AbstractZarnCardBase
{
    /// <summary>
    /// The cast cuts off the fraction before the sign is turned: 3.7 takes 3 mana.
    /// </summary>
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        [new ModifyManaDA(input.targetPlayerIndex, -(int)cardLevelExcel!.param1, EModifyManaSourceType.Card, useSound: false, shouldLog: false, showUI: true)];

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => model.players[input.targetPlayerIndex].currentMana > 0;
}
