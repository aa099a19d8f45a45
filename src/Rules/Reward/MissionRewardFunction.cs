using System.Globalization;

namespace ZarnGame;

/// <summary>Turns reward rows into what a player receives: a reward list and rolled chests, or mail attachments. It changes no records.</summary>
public static class MissionRewardFunction
{
    /// <returns>False if the mission has no reward row.</returns>
    public static bool GetFromMission(
        PlayerData playerData, PlayerMissionDBEntity mission, out FinalRewardData finalReward, out List<IntermediateChestDBGroup> chestRewards) =>
        GetFromMission(playerData, mission, chestsPerContent: 1, out finalReward, out chestRewards);

    /// <summary>Like a mission's reward, but a privilege doubles the chests.</summary>
    public static bool GetFromCrownMission(
        PlayerData playerData, PlayerMissionDBEntity mission, out FinalRewardData finalReward, out List<IntermediateChestDBGroup> chestRewards) =>
        GetFromMission(
            playerData, mission, Subscription_DoubleCrownChestRewardGOP.IsHeldBy(playerData) ? 2 : 1, out finalReward, out chestRewards);

    /// <param name="rewardID">A row of <see cref="MissionRewardExcelEntity"/>.</param>
    /// <returns>False if there is no such row.</returns>
    public static bool GetFromRewardID(PlayerData playerData, string rewardID, out FinalRewardData finalReward, out List<IntermediateChestDBGroup> chestRewards)
    {
        var row = MissionRewardExcelManager.Instance.GetDataByID(rewardID);
        GetListReward(playerData, row?.contentList, out finalReward, out chestRewards);
        return row != null;
    }

    /// <param name="rewardIDs">Rows of <see cref="RewardContentExcelEntity"/>; unknown ids are skipped.</param>
    public static bool GetListReward(
        PlayerData playerData, IEnumerable<string>? rewardIDs, out FinalRewardData finalReward, out List<IntermediateChestDBGroup> chestRewards)
    {
        finalReward = new();
        chestRewards = [];
        foreach (var content in RowsOf(rewardIDs)) Add(playerData, content, content.rewardQuantity, ArenaOf(playerData), finalReward, chestRewards);
        return true;
    }

    /// <returns>False if there is no such content row.</returns>
    public static bool GetFromRewardContentID(
        PlayerData playerData, string rewardContentID, out FinalRewardData finalReward, out List<IntermediateChestDBGroup> chestRewards)
    {
        GetListReward(playerData, [rewardContentID], out finalReward, out chestRewards);
        return RewardContentExcelManager.Instance.GetDataByID(rewardContentID) != null;
    }

    /// <summary>A list of one reward. It is empty for a chest, and for a random card of a rarity that the player hasn't unlocked.</summary>
    public static FinalRewardData GenerateMissionRewards(PlayerData playerData, GainGeneralRewardData rewardStruct)
    {
        var type = rewardStruct.rewardType;
        int? number = type switch
        {
            RewardType.card => BaseCardExcelManager.Instance.ChestCardsOf(rewardStruct.cardType, ArenaOf(playerData)) is { Count: > 0 } cards
                ? RandomGenerator.GetRandomOneElementFromList(cards)
                : null,
            RewardType.specificCard => rewardStruct.specificCardId,
            RewardType.profilePhoto => int.TryParse(rewardStruct.stringParam, CultureInfo.InvariantCulture, out int photo) ? photo : null,
            _ => 0,
        };
        if (type.ToFinalRewardType() is not { } finalType || number == null) return new();
        var reward = new SingleFinalRewardData
        {
            rewardType = finalType,
            intParam = number.Value,
            quantity = type == RewardType.emoji ? 1 : rewardStruct.rewardQuantity,
            stringParam = type.NamesAnItem() ? rewardStruct.stringParam : "",
        };
        return new() { rewards = [reward] };
    }

    public static List<MailRewardDBEntity> GetMailRewards(PlayerMissionDBEntity mission) => GetMailRewards(mission.rewardExcelEntity, mission.rewardArenaLv);

    public static List<MailRewardDBEntity> GetMailRewards(MissionRewardExcelEntity? rewardExcel, int rewardArenaLV) =>
        [.. RowsOf(rewardExcel?.contentList).SelectMany(content => GetMailRewardsByContent(content, rewardArenaLV))];

    /// <summary>A chest isn't rolled yet: the mail carries its type and tier.</summary>
    public static List<MailRewardDBEntity> GetMailRewardsByContent(RewardContentExcelEntity? rewardContentExcel, int rewardArenaLV) =>
        rewardContentExcel == null ? [] : [new(rewardContentExcel) { rewardArenaLv = rewardArenaLV }];

    /// <summary>Rolls a mail's rewards, its chests at the tiers that they were sent with.</summary>
    public static void GetFromMail(PlayerData playerData, MailDBEntity mail, out FinalRewardData finalReward, out List<IntermediateChestDBGroup> chestRewards)
    {
        finalReward = new();
        chestRewards = [];
        foreach (var reward in mail.RewardListInMail.Where(static reward => reward.IsKnown))
            Add(playerData, reward.ToContent(), reward.rewardAmount, Math.Max(1, reward.rewardArenaLv), finalReward, chestRewards);
    }

    /// <summary>The diamonds of the winning tickets; if none won, the consolation prize in gold for each ticket.</summary>
    public static FinalRewardData GenerateRewardsByLottery(
        PlayerData playerData, IReadOnlyCollection<LotteryTicketDBEntity> tickets, LotteryActivityExcelEntity? excel)
    {
        var prize = tickets.Count == 0 || tickets.Any(static ticket => ticket.isWin)
            ? new GainGeneralRewardData(RewardType.diamond, rewardQuantity: tickets.Sum(static ticket => ticket.isWin ? ticket.rewardAmount : 0))
            : new GainGeneralRewardData(RewardType.money, rewardQuantity: (excel?.ConsolationPrize ?? 0) * tickets.Count);
        return GenerateMissionRewards(playerData, prize);
    }

    private static bool GetFromMission(
        PlayerData playerData, PlayerMissionDBEntity mission, int chestsPerContent, out FinalRewardData rewards, out List<IntermediateChestDBGroup> chests)
    {
        rewards = new();
        chests = [];
        foreach (var content in RowsOf(mission.rewardExcelEntity?.contentList))
            Add(playerData, content, chestsPerContent, mission.rewardArenaLv, rewards, chests);
        return mission.rewardExcelEntity is { contentList.Count: > 0 };
    }

    private static void Add(
        PlayerData playerData, RewardContentExcelEntity content, int chestCount, int chestTier, FinalRewardData rewards, List<IntermediateChestDBGroup> chests)
    {
        rewards.AbsorbOtherReward(GenerateMissionRewards(playerData, new GainGeneralRewardData(content)));
        for (var i = 0; content.rewardType == RewardType.chest && i < chestCount; i++)
            chests.Add(ChestRewardFunction.CreateNewChest_FromPreset(content.chestType, chestTier, playerData));
    }

    private static IEnumerable<RewardContentExcelEntity> RowsOf(IEnumerable<string>? contentIds) =>
        (contentIds ?? []).Select(RewardContentExcelManager.Instance.GetDataByID).OfType<RewardContentExcelEntity>();

    /// <summary>Players in the training yard get the cards of the first arena.</summary>
    private static int ArenaOf(PlayerData playerData) => Math.Max(1, playerData.playerDBEntity?.ArenaLV ?? 0);
}
