namespace ZarnGame;

/// <summary>Plays a campaign as the server sets it up, without a room: the usual computer player stands in for the person.</summary>
internal static class CampaignPlay
{
    private const double StepSeconds = 0.5;

    /// <summary>An account with nothing but the starter deck, its cards and its hero at the given level.</summary>
    /// <param name="hero">Below 1 keeps the starter hero.</param>
    public static void Equip(PlayerData data, int level, int hero)
    {
        var deck = data.GetFirstDeckByType(EDeckType.Normal);
        if (hero > 0) deck.CharacterCardId = hero;
        foreach (int id in deck.GetCardsList().Select(static card => card.CardId).Append(deck.CharacterCardId))
            data.playerCard![id] = new() { CardID = id, CardLevel = Math.Max(level, data.playerCard.GetValueOrDefault(id)?.CardLevel ?? 1) };
    }

    /// <summary>Call it in a transaction.</summary>
    public static bool Clears(BattleMode mode, Account account, string campaignId, int seed)
    {
        var battle = Play(mode, account, campaignId, seed);
        return battle.campaignController.IsCleared(hasWon: battle.winnerRace == battle.campaignController.playerIndex);
    }

    private static HeadlessBattleController Play(BattleMode mode, Account account, string campaignId, int seed)
    {
        using var entered = GameContext.Current.WithRandom(new SeededRandom(seed)).Enter();
        List<Participant> seated = [new(mode.MakeEntry(account, account.Data.GetFirstDeckByType(EDeckType.Normal).Key, [campaignId]))];
        seated.Add(mode.MakeOpponent(seated));
        var setting = BattleRooms.MakeSetting(mode, seated);
        setting.initAsServantServer();

        var battle = new HeadlessBattleController();
        battle.SetData(setting);
        foreach (var (index, info) in setting.playerInfoList.Index())
        {
            var seat = new LocalAIBattleInput();
            seat.InitDecisionMakerAndSetAI(info.isAI
                ? BattlePlayerInfo.GetAIPlayerInfo(info.AIBehaviorID, ignoreExcelLv: false, info.aiCardUsageLimit).aIPlayerData
                : AIPlayerData.OfBot());
            battle.playerInputs[index] = seat;
        }
        battle.SetCampaignData(campaignId);
        battle.Init();
        battle.StartGame();
        while (battle.runtimeModel.modelState != EBattleModelState.Finish && battle.clock.Now < TimeSpan.SecondsPerHour) battle.Step(StepSeconds);
        return battle;
    }
}
