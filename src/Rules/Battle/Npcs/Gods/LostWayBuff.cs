namespace ZarnGame;

/// <summary>
/// Costs its holder life and turns them round at the end of each of their turns. It lasts like a spirit, but to other cards it is a plain bad effect.
/// </summary>
public class LostWayBuff : GodBuffBase
{
    private const int CardId = 63;

    private readonly DistanceStruct areaDistanceStruct;
    /// <summary>Percent of the holder's life.</summary>
    private readonly float hpLostRate;

    public LostWayBuff(int casterIndex, int roundCount, DistanceStruct areaDistanceStruct, float hpLostRate) : base(roundCount, casterIndex)
    {
        this.areaDistanceStruct = areaDistanceStruct;
        this.hpLostRate = hpLostRate;
        utilityType = EBuffUtilityType.Negative;
        godKey = EGodType.Lost;
    }

    public override List<DisplayActionBase>? OnAddThis(BattleModel model, int playerIndex) => model.getPlayer(playerIndex) is { } player
        ? [AbstractZarnCardBase.PayLife(player, (int)(hpLostRate / 100 * player.currentLife))]
        : [];

    public override List<DisplayActionBase>? OnTurnEnd(BattleModel battleModel)
    {
        var holder = buffCarrier.ownerPlayer;
        return holder.currentSlot!.neighborSlot.Count == 2 && TurnRoundCard.Turn(holder) is [var turn]
            ? [new TriggerBuffDA(casterIndex, this, CardId, isPositive: false), turn]
            : [];
    }

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText();
}
