namespace ZarnGame;

/// <summary>One copy given to a request, with what it earns the donor. Both donate operations are built on it.</summary>
public sealed record Donation(UnionAskingCardDBEntity Request, CardRarityType Rarity, DonationRewardExcelEntity Reward)
{
    /// <summary>Checks the request and the player's stock, but none of their limits.</summary>
    /// <param name="donation">Set on success.</param>
    public static GameOPResultCode Find(PlayerData playerData, int requestKey, out Donation? donation)
    {
        donation = null;
        if (playerData.playerUnion is not { } union || !union.askingCards.TryGetValue(requestKey, out var request)
            || !union.donateRecord.ContainsKey(requestKey)) return GameOPResultCode.NoSuchAskingRecordError;
        if (!union.unionMembers.ContainsKey(request.AskingPlayerKey)) return GameOPResultCode.NoSuchMemberError;
        if (request.AskingPlayerKey == playerData.playerDBEntity?.PlayerKey) return GameOPResultCode.OwnedAskingRecordError;
        if (request.isAlreadyRecieve || request.IsFull) return GameOPResultCode.RecordFinishError;
        var rarity = CardRequestRules.RarityOf(request.CardID);
        if (DonationRewardExcelManager.Instance.GetEntityByRarity(rarity) is not { } reward) return GameOPResultCode.Battle_CardDoesNotExist;
        if (playerData.playerCard?.GetValueOrDefault(request.CardID) is not { CardPiece: > 0 } card) return GameOPResultCode.DonateDontHaveThatCardError;
        // The pieces that activated a hero are not spare.
        card.GetProgressBarUseParams(out _, out int spare, out _);
        if (spare <= 0) return GameOPResultCode.DonateDontHaveThatCardError;
        donation = new(request, rarity, reward);
        return GameOPResultCode.Success;
    }

    public bool ExceedsCards(PlayerData playerData, DonationLimits limits) =>
        playerData.playerUnion!.DonatedCount(Request.Key, playerData.playerDBEntity!.PlayerKey) >= limits.CardsPerRequest(Rarity);

    public bool ExceedsPoints(PlayerData playerData, DonationLimits limits) =>
        playerData.unionMemberData!.memberDBEntity!.DonationPointAcquiredDaily + Reward.gainDonationPoint > limits.DailyPoints;

    /// <summary>Takes the copy and gives experience and money.</summary>
    /// <returns>The applied list.</returns>
    public List<SingleFinalRewardData> Pay(PlayerData playerData)
    {
        List<SingleFinalRewardData> rewards =
        [
            new() { rewardType = FinalRewardType.Experience, quantity = Reward.gainExp },
            new() { rewardType = FinalRewardType.SpecificCard, intParam = Request.CardID, quantity = -1 },
            new() { rewardType = FinalRewardType.Money, quantity = Reward.gainMoney },
        ];
        new ApplyFinalRewardGOP(rewards).execute(playerData);
        return rewards;
    }
}
