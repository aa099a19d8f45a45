/*
 * Gathers the gods in reach, keeps those whose kind suits the target, and narrows them to the
 * nearest. GetEffects and GetForecast share CallUp and differ only in how they break a tie: by the
 * input's random value or by a fresh draw. The chosen god leaves the board and then possesses the
 * target.
 */
namespace ZarnGame;

/// <summary>Makes the nearest fitting god of the board possess the target: a good one an ally, a bad one an enemy.</summary>
public class CallUpGodCard : AbstractZarnCardBase
{
    public override int getRandomRequireCount() => 1;

    /// <summary>The slots in reach that hold a god.</summary>
    public List<MapGridSlot> GetGodNPCBaseList(BattleModel model, UsingCardInput input) =>
        MapDistanceComputer.GetAllowPosition_FullMap(model.mapData, input.targetSlot, model.getCurrentPlayer()!.currentDirection, GetArea())
            .FindAll(static slot => slot.slotNPC is GodNPCBase);

    private List<MapGridSlot> GetFittingGods(BattleModel model, UsingCardInput input)
    {
        var isAlly = model.players[input.casterIndex].IsAllyOf(model.players[input.targetPlayerIndex]);
        // The comparison with zero binds first: an ally needs a god type above 0, an enemy one
        // that isn't.
        return GetGodNPCBaseList(model, input).FindAll(slot => ((GodNPCBase)slot.slotNPC!).godType > 0 == isAlly);
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => GetFittingGods(model, input).Count > 0;

    public override GameOPResultCode checkUsing(BattleController controller, UsingCardInput input)
    {
        var result = base.checkUsing(controller, input);
        // A failure from the base check keeps its own code; the search for gods runs only after
        // the base check succeeds.
        return result.IsGeneralSuccsess() && !IsEffectiveAt(controller.dataModel, input) ? GameOPResultCode.BattleCard_CallUpGod_NoGodToInvite : result;
    }

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        CallUp(model, input, count => RandomValue.ToIndex(input.randomValues[0], count));

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) =>
        CallUp(model, input, static count => RandomGenerator.nextInt(0, count));

    /// <param name="choose">Picks an index among the given number of equally near gods.</param>
    private List<DisplayActionBase> CallUp(BattleModel model, UsingCardInput input, Func<int, int> choose)
    {
        var gods = GetFittingGods(model, input);
        // Min would throw on an empty list, so this exit must stay ahead of it.
        if (gods.Count == 0) return [];
        var target = model.mapData.getSlot(input.targetSlot)!;
        var nearest = gods.Min(Distance);
        // Distances of 4, 4 and 9 leave two gods, and choose is asked for an index below 2.
        gods = gods.FindAll(slot => Distance(slot) == nearest);
        var chosen = gods[choose(gods.Count)];
        var god = (GodNPCBase)chosen.slotNPC!;
        return
        [
            new NPCRemoveDA(chosen.x, chosen.y, god.npcID, ENPCRemoveMethod.Clear),
            .. god.ApplyPossess(model.players[input.targetPlayerIndex], model, isPositive: false),
        ];

        int Distance(MapGridSlot slot) => MapDistanceComputer.GetDistanceSquare(target, slot);
    }
}
