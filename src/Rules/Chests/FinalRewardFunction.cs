namespace ZarnGame;

/// <summary>Turns an opened chest and the player's choices into the rewards that are granted.</summary>
public static class FinalRewardFunction
{
    /// <summary>An entry whose choice is missing or unknown grants nothing, so the server runs <see cref="CompleteChoices"/> first.</summary>
    public static FinalRewardData? GetFromChest(ChestEssentialRewardData? chest, PlayerSeleteOrChangeForChest? playerSelect)
    {
        if (chest == null) return null;
        playerSelect ??= new();
        var rewards = (chest.chestRewardDBTable ?? []).Values.Select(entry => GetFromEntry(entry, playerSelect));
        return new() { rewards = [.. rewards.OfType<SingleFinalRewardData>()] };
    }

    /// <summary><c>null</c> for a card entry without a valid choice.</summary>
    public static SingleFinalRewardData? GetFromEntry(SingleChestEssentialReward entry, PlayerSeleteOrChangeForChest playerSelect)
    {
        if (entry.rewardData is not { } slot) return null;
        int? cardId = slot.TypeOfReward switch
        {
            IntermediateRewardType.specificCard => entry.selectableCardTable?.Values.FirstOrDefault()?.CardID,
            IntermediateRewardType.selectableCard =>
                playerSelect.selectData.TryGetValue(slot.Key, out int chosen) ? entry.selectableCardTable?.GetValueOrDefault(chosen)?.CardID : null,
            IntermediateRewardType.changeableCard => playerSelect.changeData.TryGetValue(slot.Key, out int changed)
                ? entry.changeableCardTable?.GetValueOrDefault(changed)?.CardID
                : entry.changeableCardTable?.Values.FirstOrDefault()?.CardID,
            _ => 0,
        };
        return cardId == null ? null : new() { rewardType = GetFinalRewardType(slot.TypeOfReward), intParam = cardId.Value, quantity = slot.NumberOfData };
    }

    /// <summary>
    /// Checks a player's choices against the content. A missing or unknown choice of a choose-one entry is replaced by its first card. Changing
    /// to a card costs its position in the entry's list, and all changes together must fit <see cref="ChestEssentialRewardData.ChangeBudget"/>.
    /// </summary>
    public static GameOPResultCode CompleteChoices(ChestEssentialRewardData chest, PlayerSeleteOrChangeForChest playerSelect)
    {
        var changes = 0;
        foreach (var (key, entry) in chest.chestRewardDBTable ?? [])
        {
            var cards = entry.CardIds();
            var type = entry.rewardData?.TypeOfReward;
            if (type == IntermediateRewardType.selectableCard && !(playerSelect.selectData.TryGetValue(key, out int chosen) && cards.Contains(chosen)))
                playerSelect.selectData[key] = cards[0];
            if (type != IntermediateRewardType.changeableCard || !playerSelect.changeData.TryGetValue(key, out int changed)) continue;
            if (!cards.Contains(changed)) return GameOPResultCode.ImpossibleChestRewardError;
            changes += cards.IndexOf(changed);
        }
        return changes <= chest.ChangeBudget ? GameOPResultCode.Success : GameOPResultCode.NotConsistentWithServerRewardError;
    }

    public static IntermediateRewardType GetIntermediateRewardType(FinalRewardType final) => final switch
    {
        FinalRewardType.Diamond => IntermediateRewardType.diamond,
        FinalRewardType.MissionPoint => IntermediateRewardType.missionPoint,
        FinalRewardType.SpecificCard => IntermediateRewardType.specificCard,
        FinalRewardType.Soul => IntermediateRewardType.soul,
        _ => IntermediateRewardType.money,
    };

    public static FinalRewardType GetFinalRewardType(IntermediateRewardType type) => type switch
    {
        IntermediateRewardType.money => FinalRewardType.Money,
        IntermediateRewardType.diamond => FinalRewardType.Diamond,
        IntermediateRewardType.missionPoint => FinalRewardType.MissionPoint,
        IntermediateRewardType.soul => FinalRewardType.Soul,
        _ => FinalRewardType.SpecificCard,
    };
}
