namespace ZarnGame;

/// <summary>
/// Applies a battle's conclusion to one player's records. The server applies all of it. The client sets
/// <see cref="LeavesGainsToLobby"/> and hands the gains to the lobby, which applies them as it animates them.
/// </summary>
/// <remarks><see cref="PlayerDBEntity.RoomID"/> is not touched: on the server a player stays in the room until they leave it.</remarks>
public partial class ApplyBattleConclusionGOP(BattleConclusionContainer? conclusion) : GameOPBase
{
    /// <summary>Don't apply <see cref="RaisedELO"/>, <see cref="WonChests"/> and <see cref="Rewards"/>.</summary>
    public bool LeavesGainsToLobby { get; init; }

    /// <summary>The new ladder rating if it rose, else <c>null</c>.</summary>
    public int? RaisedELO { get; private set; }

    /// <summary>Chests that go to free chest slots.</summary>
    public List<ChestDBEntity> WonChests { get; } = [];

    public FinalRewardData? Rewards { get; private set; }

    /// <summary>The battle was rated, and the player had never had a rating above 0.</summary>
    public bool IsFirstOnlineBattle { get; private set; }

    public override GameOPResultCode check(PlayerData playerData) =>
        conclusion == null || playerData.playerDBEntity == null ? GameOPResultCode.Battle_UnknownError : GameOPResultCode.Success;

    protected override void Apply(PlayerData playerData)
    {
        var player = playerData.playerDBEntity!;
        if (Find<BattleConclusion_NormalWinLose>() is { } outcome)
        {
            player.TotalPlayCount++;
            player.AddWinCount(outcome.normalWinLose == EBattleResult.Win);
        }
        if (Find<BattleConclusion_ELO>() is { } ratings) ApplyRating(playerData, player, ratings);
        if (Find<BattleConclusion_FairBattle>() is { } fair) ApplyFairFight(playerData, fair.fairPlayer);
        if (Find<BattleConclusion_LastDeck>() is { } deck) player.LastUsedDeckID = deck.usingDeckKey;
        foreach (var (key, rival) in Find<BattleConclusion_PastRivals>()?.rivals ?? []) (playerData.pastBattleRivals ??= [])[key] = rival;
        if (Find<BattleConclusion_Chest>() is { } chests) ApplyChests(playerData, chests);
        if (Find<BattleConclusion_Reward>() is { } reward) ApplyReward(playerData, reward);
        if (Find<BattleConclusion_Mission>() is { } missions) ApplyMissions(playerData, missions);
        if (Find<BattleConclusion_UpdateArenaAndShop>() is { } arena && arena.conclusionParams.Contains(EBattleConclusionParam.Update_UpdateShop))
            playerData.UpdateRefreshShop(arena.newShops!);
        if (Find<BattleConclusion_SingleBattle>()?.updateSingleBattleData is { } fight) ApplySingleBattle(playerData, fight);
        if (Find<BattleConclusion_Campaign>()?.playerCampaign is { } campaign) ApplyCampaign(playerData, campaign);
        if (Find<BattleConclusion_UpdateCard>() is { } cards) CountUses(playerData.playerCard ?? [], cards.cardExpertPointTable);
    }

    private static void CountUses(Dictionary<int, CardDBEntity> owned, Dictionary<int, int> usesByCard)
    {
        // After about ten battles without a card, its weight is a third of what it was.
        const float KeptWeight = 0.9f;
        foreach (var (id, card) in owned)
        {
            var uses = usesByCard.GetValueOrDefault(id);
            card.TotalUseTime += uses;
            card.RecentUseWeight = card.RecentUseWeight * KeptWeight + uses;
        }
    }

    private T? Find<T>() where T : BattleConclusionItemBase => conclusion!.Find<T>();

    private void ApplyRating(PlayerData playerData, PlayerDBEntity player, BattleConclusion_ELO ratings)
    {
        if (!ratings.eloTable.TryGetValue(player.PlayerKey, out var own)) return;
        if (ratings.conclusionParams.Contains(EBattleConclusionParam.ELO_Normal))
        {
            IsFirstOnlineBattle = player.HighestELO == 0;
            if (own.afterElo > player.ELO) RaisedELO = own.afterElo;
            if (RaisedELO == null || !LeavesGainsToLobby) player.ELO = own.afterElo;
            player.HighestELO = Math.Max(player.HighestELO, own.afterElo);
        }
        if (!ratings.conclusionParams.Contains(EBattleConclusionParam.ELO_Multi_FFA) || playerData.ffaPlayerData is not { } party) return;
        party.SetRating(own.afterElo);
        if (own.battleResult == EBattleResult.Win) party.thisRoundWinTime++;
        else if (own.battleResult == EBattleResult.Lose) party.thisRoundLoseTime++;
    }

    private void ApplyChests(PlayerData playerData, BattleConclusion_Chest item)
    {
        if (item.chestStatus == EAfterBattleChestStatus.WinnerChest_Normal)
            WonChests.AddRange(item.chestList.Where(static chest => chest is { ActiveStatus: EChestActiveStatus.Cycle_Idle, isFull: false }));
        if (WonChests.Exists(static chest => chest.obtainFromType == EChestObtainFromType.FromCycle))
            ChestRewardFunction.AdvanceCycle(playerData.playerDBEntity!);
        var added = item.chestStatus == EAfterBattleChestStatus.SpecialEvent ? item.chestList : LeavesGainsToLobby ? [] : WonChests;
        foreach (var chest in added) (playerData.playerChest ??= [])[chest.Key] = chest;
    }

    private void ApplyReward(PlayerData playerData, BattleConclusion_Reward item)
    {
        Rewards = item.finalRewardData;
        foreach (var gain in Rewards?.rewards.Where(static reward => reward.fromBattleGainResourceID != "") ?? []) playerData.NoteBattleGain(gain);
        if (Rewards != null && !LeavesGainsToLobby) new ApplyFinalRewardGOP(Rewards).execute(playerData);
        playerData.battleEventData = item.battleEventData ?? playerData.battleEventData;
    }
}
