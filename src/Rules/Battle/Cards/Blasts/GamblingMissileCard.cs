/*
 * Draws a number of missiles and fires them all at one slot; real use draws from the input's
 * random values, the forecast from RandomGenerator.
 */
namespace ZarnGame;

/// <summary>Fires a random number of missiles.</summary>
public class GamblingMissileCard : BlastCardBase
{
    private int Fewest => (int)cardLevelExcel!.param2;

    private int Most => (int)cardLevelExcel!.param3;

    /// <summary>
    /// GetEffects reads randomValues[0], so one value must be requested.
    /// </summary>
    public override int getRandomRequireCount() => 1;

    /// <summary>
    /// The + 1 makes Most reachable: 2 and 5 give four outcomes.
    /// </summary>
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        GetDAList(model, input, Fewest + RandomValue.ToIndex(input.randomValues[0], Most - Fewest + 1));

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        GetDAList(model, input, RandomGenerator.nextInt(Fewest, Most + 1));

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input, int missileCount)
    {
        var slot = model.mapData.getSlot(input.targetSlot)!;
        // Enumerable.Range throws on a negative count, hence the floor of 0.
        return [.. Enumerable.Range(0, Math.Max(0, missileCount)).SelectMany(_ => Missile(model, slot, input, "GambleMissile"))];
    }
}
