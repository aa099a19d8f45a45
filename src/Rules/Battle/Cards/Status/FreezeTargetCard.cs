/*
 * Freezes and damages the one player at targetPlayerIndex, without asking for their side.
 */
namespace ZarnGame;

public class FreezeTargetCard : FreezeCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        FreezeEnemy(model.players[input.targetPlayerIndex], FreezeDamage(input), model);
}
