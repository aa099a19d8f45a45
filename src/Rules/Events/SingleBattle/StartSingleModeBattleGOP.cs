namespace ZarnGame;

/// <summary>Admits a deck to a run of the single-battle event, and takes the fee once the run's free battles are used.</summary>
/// <param name="skipDiamondCheck">Don't look at the free battles: only deck and phase are checked.</param>
public class StartSingleModeBattleGOP(int usingDeckKey, SingleBattleMainDBEntity? currentSingleBattleData, bool skipDiamondCheck = false) : GameOPBase
{
    public DeckDBEntity? usingDeck { get; private set; }
    public ESingleBattleState currentState { get; private set; } = ESingleBattleState.BeforeStartTime;

    /// <summary>The player's free battles of this run are used up.</summary>
    public bool exceedFreeTime { get; private set; }

    /// <summary>The check doesn't look at the player's diamonds; the server does.</summary>
    public override GameOPResultCode check(PlayerData playerData)
    {
        if (playerData.playerDeck == null) return GameOPResultCode.StartSingleMode_NoDeckError;
        if ((usingDeck = playerData.playerDeck.GetValueOrDefault(usingDeckKey)) == null) return GameOPResultCode.StartSingleMode_NoSuchDeckError;
        if (currentSingleBattleData is not { } run) return GameOPResultCode.StartSingleMode_NoCorrespondingEvent;

        exceedFreeTime = !skipDiamondCheck && FreeBattlesLeft(playerData, run) == 0;
        var banned = run.GetBannedCardList();
        if (banned.Contains(usingDeck.CharacterCardId) || usingDeck.CardsInDeck.Values.Any(card => banned.Contains(card.CardId)))
            return GameOPResultCode.StartSingleMode_HasInvalidCardError;

        currentState = run.GetState(TimeControl.GetNowTime());
        return currentState == ESingleBattleState.OpeningTime ? GameOPResultCode.Success : currentState.RefusalOf(ESingleBattleState.ALLOW_StartGame);
    }

    public static int FreeBattlesLeft(PlayerData playerData, SingleBattleMainDBEntity run) =>
        Math.Max(0, GameDefinitions.Instance.SINGLE_BATTLE_FREE_TIME - (playerData.participateTimeOfEachSingleBattle?.GetValueOrDefault(run.key) ?? 0));

    public static SingleFinalRewardData Fee =>
        new() { rewardType = FinalRewardType.Diamond, quantity = GameDefinitions.Instance.SINGLE_BATTLE_PARTICIPATE_FEE_DIAMOND };

    public static void PayAdmissionFee(PlayerData playerData) => Book(playerData, -1);

    public static void ReturnAdmissionFee(PlayerData playerData) => Book(playerData, 1);

    protected override void Apply(PlayerData playerData)
    {
        if (exceedFreeTime) PayAdmissionFee(playerData);
    }

    private static void Book(PlayerData playerData, int sign)
    {
        var fee = Fee;
        fee.quantity *= sign;
        new ApplyFinalRewardGOP(new FinalRewardData { rewards = [fee] }).execute(playerData);
    }
}
