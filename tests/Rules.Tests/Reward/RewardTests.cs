/*
 * Checks that ApplyFinalRewardGOP books rewards on an account, and that reward lists are merged
 * and built from shop slots correctly. Card and Give build the rewards for the tests. The shipped
 * tables supply the level and card data, so thresholds are read from them or from GameDefinitions
 * where possible.
 */
namespace ZarnGame;

public class RewardTests
{
    public RewardTests() => ShippedContent.Load();

    [Fact]
    public void RewardsReachTheAccountAndPricesStopAtNothing()
    {
        var data = new PlayerData { playerDBEntity = new PlayerDBEntity { AccountLevel = 1 } };
        var top = PlayerLevelUpExcelManager.Instance.GetMaxLv;
        var second = PlayerLevelUpExcelManager.Instance.GetDataByLv(2)!.requireExp;
        // Rewards are applied in order: 10 money less 25 stops at 0 instead of -15. The experience
        // is one more than level 2 requires, so the level rises and 1 is left over.
        Give(data, (FinalRewardType.Money, 10), (FinalRewardType.Money, -25), (FinalRewardType.Diamond, 5),
            (FinalRewardType.TimeToken, 9), (FinalRewardType.Experience, second + 1));
        Assert.Equal((0, 5, 2, 1),
            (data.playerDBEntity.AccountMoney, data.playerDBEntity.AccountDiamond, data.playerDBEntity.AccountLevel, data.playerDBEntity.AccountExp));

        Give(data, (FinalRewardType.Experience, 1_000_000_000));
        Assert.Equal(top, data.playerDBEntity.AccountLevel);
        // At the highest level surplus experience is kept, not cleared.
        Assert.True(data.playerDBEntity.AccountExp > 0);
        // The cast selects the constructor for a whole FinalRewardData. A null reward is answered
        // with a result code, not an exception.
        Assert.Equal(GameOPResultCode.InvalidFinalReward, new ApplyFinalRewardGOP((FinalRewardData?)null).execute(data));
    }

    [Fact]
    public void ACharacterIsNewOnceItsPiecesSuffice()
    {
        const int Hero = 1011;
        var data = new PlayerData();
        var enough = GameDefinitions.Instance.MIN_PIECE_TO_ACTIVATE_CHAR_CARD;
        // One piece short of the minimum already creates the card entry, but it is not new yet;
        // the next piece crosses the threshold.
        new ApplyFinalRewardGOP(Card(Hero, enough - 1)).execute(data);
        Assert.False(data.playerCard![Hero].IsNew);
        var last = new ApplyFinalRewardGOP(Card(Hero, 1));
        last.execute(data);
        Assert.True(data.playerCard[Hero].IsNew);
        // The operation reports the player's own card object, not a copy.
        Assert.Same(data.playerCard[Hero], Assert.Single(last.modifyCards));
        // ApplyOneFinal books just the reward passed to it, and an id without a card returns
        // false.
        Assert.False(new ApplyFinalRewardGOP(Card(Hero, 1)).ApplyOneFinal(data, Card(-5, 1)));
    }

    [Fact]
    public void OneOfAKindIsOwnedOnce()
    {
        var data = new PlayerData();
        // The same emoji twice in one operation is added once. Neither the repeat nor the gift
        // named "none" keeps the operation from ending in Success.
        SingleFinalRewardData reward = new() { rewardType = FinalRewardType.Emoji, stringParam = "laugh", quantity = 1 };
        var operation = new ApplyFinalRewardGOP([reward, reward, new() { rewardType = FinalRewardType.GuildSharedGift, stringParam = "none" }]);
        Assert.Equal(GameOPResultCode.Success, operation.execute(data));
        Assert.Single(operation.newEmojis);
        Assert.True(data.hasEmojiByID("laugh"));
    }

    [Fact]
    public void EqualRewardsAddUpAndCardsComeLast()
    {
        SingleFinalRewardData money = new() { rewardType = FinalRewardType.Money, quantity = 50 };
        var rewards =
            new FinalRewardData { rewards = [money, Card(7, 3), money, new() { rewardType = FinalRewardType.Emoji, stringParam = "a" }, Card(7, -3)] };
        // The list is changed in place. Cards move behind the other rewards although one stood
        // second, and 3 - 3 pieces leave an entry with quantity 0 instead of removing it.
        rewards.CompressRewardList();
        Assert.Equal(["Money X 100", "Emoji X 0"], rewards.rewards.Take(2).Select(reward => reward.ToDisplayString()));
        Assert.Equal((7, 0), (rewards.rewards[2].intParam, rewards.rewards[2].quantity));
        Assert.Equal(3, rewards.rewards.Count);
    }

    /// <summary>
    /// A card's item name must parse as its id, so "seven" gives no reward. A chest gives none
    /// either, as it has to be opened before its content is known.
    /// </summary>
    [Theory]
    [InlineData(EShopItemType.Card, "7", FinalRewardType.SpecificCard)]
    [InlineData(EShopItemType.Card, "seven", null)]
    [InlineData(EShopItemType.Chest, "silver", null)]
    [InlineData(EShopItemType.GuildSharedItem, "gift", FinalRewardType.GuildSharedGift)]
    public void ShopItemsBecomeRewards(EShopItemType type, string name, FinalRewardType? expected)
    {
        var slot = new ShopSlotDBEntity { itemList = [new() { rewardType = type, itemName = name, quantity = 2 }] };
        Assert.Equal(expected, FinalRewardData.GetFinalRewardFromShopItemDBEntityLists(slot).rewards.SingleOrDefault()?.rewardType);
    }

    private static SingleFinalRewardData Card(int id, int quantity) => new() { rewardType = FinalRewardType.SpecificCard, intParam = id, quantity = quantity };

    /// <summary>
    /// All pairs go into a single operation, so later rewards see the effect of earlier ones.
    /// </summary>
    private static void Give(PlayerData data, params (FinalRewardType Type, int Quantity)[] rewards) =>
        new ApplyFinalRewardGOP([.. rewards.Select(reward => new SingleFinalRewardData { rewardType = reward.Type, quantity = reward.Quantity })])
            .execute(data);
}
