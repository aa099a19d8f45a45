namespace ZarnGame.Server;

/// <summary>A chest's bonus throw: draws one of the six slots ahead by their weights, and pays what that slot shows.</summary>
public sealed class PlayerRewardMapMoveHandler : RequestHandler<PlayerRewardMapMoveRequest, PlayerRewardMapMoveResponse>
{
    protected override GameOPResultCode Handle(PlayerRewardMapMoveRequest request, PlayerRewardMapMoveResponse response, Account sender)
    {
        var token = Server.Options.ForDevelopers ? request.adToken : null;
        var result = new PlayerRewardMapMoveGOP(request.chestKey, token, request.isRewarded).execute(sender.Data);
        if (result.IsGeneralSuccsess()) result = Get<AdRecordTable>().Admit(sender, GameDefinitions.Instance.TARGET_PLAY_GAME_TOKEN_NAME, request.adKey);
        if (!result.IsGeneralSuccsess()) return result;

        var ahead = RewardMapRing.GetNextPossibleMove(sender.Player.rewardMapTotalStep);
        var index = Draw(ahead);
        response.thisTimeStep = index + 1;
        response.directRewards = Get<Rewards>().Grant(sender, new FinalRewardData { rewards = [RewardOf(ahead[index], sender)] }).Rewards;
        sender.Player.rewardMapTotalStep += response.thisTimeStep;
        return result;
    }

    private static int Draw(List<MapSlotEffect_RewardMapBase> slots)
    {
        var ticket = RandomGenerator.nextInt(0, slots.Sum(static slot => slot.weight));
        return slots.FindIndex(slot => (ticket -= slot.weight) < 0);
    }

    private static SingleFinalRewardData RewardOf(MapSlotEffect_RewardMapBase slot, Account account) => new()
    {
        rewardType = slot.rewardType,
        quantity = slot.quantity,
        intParam = slot.rewardType == FinalRewardType.SpecificCard ? DrawCard(slot.cardRarityType, account) : 0,
    };

    /// <summary>The slot has promised its rarity. If the player's arena has no such cards yet, they come from the first arena that has.</summary>
    private static int DrawCard(CardRarityType rarity, Account account) => ArenaExcelManager.Instance.GetListByType(EArenaType.Standard)
        .Select(static arena => arena.arenaLv).Where(level => level >= account.Player.ArenaLV).Order()
        .Select(level => new CardPieceChanceCompute(account.Data, level).GetNextCard(rarity)).OfType<int>().First();
}
