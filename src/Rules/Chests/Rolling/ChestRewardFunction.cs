using System.Globalization;

namespace ZarnGame;

/// <summary>
/// Makes a chest and draws all that it holds. The caller adds the chest to the player's records. Every entry point throws a
/// <see cref="ChestRollException"/> if the tables don't allow the chest.
/// </summary>
public static partial class ChestRewardFunction
{
    /// <param name="alreadyWon">Chests that are about to take a slot.</param>
    public static bool CanGetNewChest_FromCycle(PlayerData playerData, int alreadyWon = 0) =>
        (playerData.playerChest?.Count ?? 0) + alreadyWon < GameDefinitions.Instance.MAX_CHEST;

    /// <summary>The next chest of the player's cycle. The cycle moves on if they have room for it.</summary>
    public static IntermediateChestDBGroup CreateNewChest_FromCycle(PlayerData playerData)
    {
        var group = RollCurrentChestOfCycle(playerData);
        if (CanGetNewChest_FromCycle(playerData)) AdvanceCycle(playerData.playerDBEntity!);
        return group;
    }

    /// <summary>Like <see cref="CreateNewChest_FromCycle"/>, but the cycle stays where it is.</summary>
    public static IntermediateChestDBGroup RollCurrentChestOfCycle(PlayerData playerData)
    {
        var player = playerData.playerDBEntity!;
        var place = ChestCycleExcelManager.Instance.GetDataByID(player.ChestCycleIndex)
            ?? throw new ChestRollException($"The chest cycle has no position {player.ChestCycleIndex}.");
        return FillChestAndAfterwards(Begin(playerData, place.chestTypeName, player.ArenaLV, EChestActiveStatus.Cycle_Idle, EChestObtainFromType.FromCycle));
    }

    public static void AdvanceCycle(PlayerDBEntity player) => player.ChestCycleIndex = ChestCycleExcelManager.Instance.GetNextChestID(player.ChestCycleIndex);

    /// <summary>A chest that is opened at once, as the shop and missions give them.</summary>
    public static IntermediateChestDBGroup CreateNewChest_FromPreset(string chestId, int arenaLv, PlayerData playerData) =>
        ChestFixCardExcelManager.Instance.GetDataByID(chestId) != null
            ? CreateNewChest_FixCards(chestId, arenaLv, playerData)
            : FillChestAndAfterwards(Begin(playerData, chestId, arenaLv));

    /// <summary>A chest outside the cycle that takes a lobby slot and has to count down.</summary>
    public static IntermediateChestDBGroup CreateNewChest_GiveSpecialChest(string chestId, int arenaLv, PlayerData playerData) =>
        FillChestAndAfterwards(Begin(playerData, chestId, arenaLv, EChestActiveStatus.Cycle_Idle, EChestObtainFromType.Special));

    public static IntermediateChestDBGroup CreateOneCardChest(string chestId, int arenaLv, PlayerData playerData, int cardID, int cardAmount)
    {
        var group = Begin(playerData, chestId, arenaLv);
        AddCard(group, cardID, cardAmount);
        return group;
    }

    /// <summary>The record alone, without a content.</summary>
    public static ChestDBEntity GetChestBase_FromPreset(
        string playerKey, int arenaLv, string ChestTypeID, EChestActiveStatus activeStatus, EChestObtainFromType obtainFromType) => new()
    {
        PlayerKey = playerKey,
        ArenaLv = arenaLv,
        ChestTypeID = ChestTypeID,
        ActiveStatus = activeStatus,
        obtainFromType = obtainFromType,
        SendToClient = true,
    };

    private static IntermediateChestDBGroup Begin(
        PlayerData playerData, string chestId, int arenaLv,
        EChestActiveStatus status = EChestActiveStatus.IsOpening, EChestObtainFromType source = EChestObtainFromType.FreeChest)
    {
        var chest = GetChestBase_FromPreset(playerData.playerDBEntity?.PlayerKey ?? "", Math.Max(1, arenaLv), chestId, status, source);
        var type = chest.mainExcel ?? throw new ChestRollException($"There is no chest type {chestId}.");
        var tier = source == EChestObtainFromType.FromCycle ? type.CardTier(chest.ArenaLv) : chest.ArenaLv;
        var content = ChestInfoExcelManager.Instance.getDataByTypeTier(chestId, tier)
            ?? throw new ChestRollException($"The chest {chestId} has no content for tier {tier}.");
        return new(playerData, chest, content);
    }

    private static IntermediateChestDBGroup FillChestAndAfterwards(IntermediateChestDBGroup group)
    {
        FillSlots(group);
        GenerateGoldSoulAndDiamond(group);
        DetermineCardId(group);
        DetermineSpecialMustCard(group);
        return Finish(group);
    }

    private static void DetermineSpecialMustCard(IntermediateChestDBGroup group)
    {
        foreach (var named in group.chestInfo.spe_cards_must)
        {
            if (named.List is not [var card, var count]) continue;
            if (!int.TryParse(card, CultureInfo.InvariantCulture, out int cardId) || !int.TryParse(count, CultureInfo.InvariantCulture, out int quantity))
                throw new ChestRollException($"{group.chestInfo} names the card \"{card}\" with the quantity \"{count}\".");
            AddCard(group, cardId, quantity);
        }
    }

    private static IntermediateChestDBGroup Finish(IntermediateChestDBGroup group)
    {
        FillSpicificCards_NEW(group);
        SortIntermediateReward(group);
        return group;
    }

    /// <summary>Adds the cards of the content's specified set.</summary>
    private static void FillSpicificCards_NEW(IntermediateChestDBGroup group)
    {
        foreach (var item in SpecifyChestItemExcelManager.Instance.GetAllSpecifyChestItemByGachaID(group.chestInfo.specifySlotsSetId) ?? [])
            AddCard(group, item.CardId, item.quantity);
    }

    /// <summary>Puts the entries into reveal order.</summary>
    private static void SortIntermediateReward(IntermediateChestDBGroup group)
    {
        var sorted = group.intermediateRewardTable.OrderBy(RevealRank).ToArray();
        group.intermediateRewardTable.Clear();
        group.intermediateRewardTable.AddRange(sorted);
    }

    /// <summary>Souls, gold and diamonds come first, then the cards from the commonest to the rarest.</summary>
    private static int RevealRank(SingleIntermediateReward entry) => entry.rewardType < IntermediateRewardType.specificCard
        ? (int)entry.rewardType
        : (int)IntermediateRewardType.specificCard + RarityOf(entry.param1) switch
        {
            CardRarityType.rare => 1,
            CardRarityType.character => 2,
            CardRarityType.epic => 3,
            CardRarityType.legendary => 4,
            _ => 0,
        };

    private static void AddCard(IntermediateChestDBGroup group, int cardId, int quantity)
    {
        if (RarityOf(cardId) == null) throw new ChestRollException($"{group.chestInfo} names the unknown card {cardId}.");
        group.intermediateRewardTable.Add(new(IntermediateRewardType.specificCard, quantity, cardId));
    }

    private static CardRarityType? RarityOf(int cardId) => BaseCardExcelManager.Instance.GetDataByID(cardId)?.rarityType;
}
