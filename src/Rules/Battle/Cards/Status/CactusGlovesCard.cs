/*
 * Plays a boxing performance, then changes the target's CactusBuff by the scaled param2, or adds a
 * new one with the scaled param1 and the card's area if there is none.
 */
namespace ZarnGame;

/// <summary>Gives gloves, or a further pair to those that the target wears.</summary>
public class CactusGlovesCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var target = model.players[input.targetPlayerIndex];
        var worn = WornBy(target);
        return
        [
            new PerformanceDA("Boxing", input.casterIndex, withTrigger: true),
            .. worn != null
                ? [new ModifyBuffDA(target.playerIndex, worn.BuffId, [Scaled(cardLevelExcel!.param2)], worn)]
                : target.buffCarrier.AddBuff(
                    new CactusBuff(Scaled(cardLevelExcel!.param1), GetArea(), input.casterIndex), model, input.casterIndex, shouldExclusive: true),
        ];
    }

    /// <summary>
    /// Only a buff with exactly MostPairs matches the pattern. Without gloves WornBy gives null,
    /// which doesn't match, so the card counts as effective.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) =>
        WornBy(GetCaster(model, input)) is not { CactusCount: CactusBuff.MostPairs };

    private static CactusBuff? WornBy(PlayerBase player) => player.buffCarrier.buffDictionary.Values.OfType<CactusBuff>().FirstOrDefault();
}
