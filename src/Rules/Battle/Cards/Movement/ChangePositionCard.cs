/*
 * Shuffles the living players and sends each to the slot of the next in that order. Shuffle and
 * facings draw from one generator seeded by a single value, so the same input gives the same
 * result.
 */
namespace ZarnGame;

/// <summary>Everybody changes places.</summary>
public class ChangePositionCard : AbstractZarnCardBase
{
    public override int getRandomRequireCount() => 2;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDAList(model, input);

    /// <summary>
    /// Players who all share one place would gain nothing from moving.
    /// </summary>
    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) =>
        model.alivePlayers.DistinctBy(static player => player.Place).Count() > 1;

    public List<DisplayActionBase> GetDAList(BattleModel model, UsingCardInput input)
    {
        var value = input.randomValues.Count > 1 ? input.randomValues[0] : RandomGenerator.nextDouble(0, 1);
        var random = new SeededRandom((int)(value * LARGE_PRIME));
        var players = model.alivePlayers;
        RandomGenerator.GetRandomSortList(players, random);

        var moves = new List<DisplayActionBase>();
        for (var i = 0; i < players.Count; i++)
        {
            // The remainder closes the ring: of three players, the first takes the second's slot
            // and the third takes the first's.
            var slot = players[(i + 1) % players.Count].currentSlot!;
            var facing = FacingAt(slot, players[i], model, random.NextDouble);
            moves.Add(Teleport(players[i].playerIndex, slot, facing, isSkill: false, effectName: "SimonSays", showSecondEffect: false));
        }
        return [new ChangePositionGroupDA(moves)];
    }
}
