namespace ZarnGame;

/// <summary>One player's conclusion while the <see cref="ConclusionStep"/>s build it.</summary>
/// <param name="Account">As it was before the battle: the items are applied when all steps have run.</param>
public sealed record Conclusion(BattleOutcome Outcome, int SeatIndex, Account Account)
{
    public BattleConclusionContainer Items { get; } = new();

    public EGameMode GameMode => Outcome.Mode.GameMode;

    public RoomSeat Seat => Outcome.Seats[SeatIndex];

    public PlayerELOChange Rating => Outcome.Ratings[Account.Key];

    public EBattleResult Result => Rating.battleResult;

    /// <summary>Adds to the one reward item that all steps share.</summary>
    public BattleConclusion_Reward AddReward(EBattleConclusionParam reason, SingleFinalRewardData reward)
    {
        var item = Items.Find<BattleConclusion_Reward>() ?? new BattleConclusion_Reward();
        item.conclusionParams.Add(reason);
        (item.finalRewardData ??= new FinalRewardData()).rewards.Add(reward);
        Items.AddItem(item);
        return item;
    }
}
