namespace ZarnGame.Server;

/// <summary>One player's conclusion while the <see cref="ConclusionStep"/>s build it.</summary>
/// <param name="Account">As it was before the battle: the items are applied when all steps have run.</param>
public sealed record Conclusion(BattleOutcome Outcome, int SeatIndex, Account Account)
{
    public BattleConclusionContainer Items { get; } = new();

    public EGameMode GameMode => Outcome.Mode.GameMode;

    public RoomSeat Seat => Outcome.Seats[SeatIndex];

    /// <summary>
    /// The player's change, applied to the rating that the account has now. Another battle may have moved that since this one began: computer
    /// accounts fight several at once, and a person who leaves can start the next.
    /// </summary>
    public PlayerELOChange Rating { get; } = Rebase(Outcome.Ratings[Account.Key], Outcome.Mode, Account);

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

    private static PlayerELOChange Rebase(PlayerELOChange change, BattleMode mode, Account account)
    {
        var rebased = change.Copy();
        rebased.originElo = mode.RatingOf(account.Data);
        rebased.afterElo = Math.Clamp(rebased.originElo + change.eloChange, 0, GameDefinitions.Instance.GetMaxEloPointByArenaType(mode.Ladder));
        rebased.eloChange = rebased.afterElo - rebased.originElo;
        return rebased;
    }
}
