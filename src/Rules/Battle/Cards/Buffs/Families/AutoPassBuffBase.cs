namespace ZarnGame;

/// <summary>Jumps to the nearest player at each turn end of its holder, until its passes run out.</summary>
public abstract class AutoPassBuffBase : AbilityBuffBase
{
    /// <summary>The reach within which it is passed on.</summary>
    protected DistanceStruct passArea;

    protected AutoPassBuffBase(int passCount, DistanceStruct passArea)
    {
        roundCount = passCount;
        mBuffSustainRule = EBuffSustainRule.PassCount;
        this.passArea = passArea;
    }

    /// <returns>The holder if no other player is in reach.</returns>
    public virtual PlayerBase GetNextPlayer(BattleModel model)
    {
        var holder = buffCarrier.ownerPlayer;
        var from = holder.currentSlot!.GetCoordinate();
        var others = model.alivePlayers.FindAll(player => player.playerIndex != holder.playerIndex);
        if (others.Count == 0) return holder;

        var nearest = others.Min(DistanceTo);
        var candidates = others.FindAll(player => DistanceTo(player) == nearest);
        var chosen = candidates.ChooseBy(model.storeRandomValue);
        return MapDistanceComputer.isViablePosition(
            model.mapData, from, holder.currentDirection, passArea, chosen.currentSlot!.GetCoordinate()) ? chosen : holder;

        int DistanceTo(PlayerBase player) => from.DistanceTo(player.currentSlot!.GetCoordinate());
    }

    public virtual List<DisplayActionBase> PassEffect(BattleModel model, PlayerBase targetPlayer) => [];

    public virtual List<DisplayActionBase> PassToPlayer(BattleModel model, PlayerBase player) =>
        player.buffCarrier.AddBuff(Clone(), model);

    public abstract List<DisplayActionBase> WhenCountToZero(BattleModel model, PlayerBase targetPlayer);

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel)
    {
        var target = GetNextPlayer(battleModel);
        // Pass on a clone, so that the removed buff stays unchanged.
        var passed = (AutoPassBuffBase)Clone();
        passed.roundCount--;
        return
        [
            .. OnRemoveSelf(battleModel),
            .. passed.PassEffect(battleModel, target),
            .. passed.roundCount < 1 ? passed.WhenCountToZero(battleModel, target) : passed.PassToPlayer(battleModel, target),
        ];
    }
}
