/*
 * Checks how reward rows, missions and lottery tickets become final rewards, and how these are
 * added up. MissionRewardFunction splits rows into direct rewards and chests; ApplyFinalRewardGOP
 * books rewards on the player, and CompressRewardList merges equal ones.
 */
namespace ZarnGame;

public class MissionRewardTests
{
    private readonly PlayerData player = new() { playerDBEntity = new() };

    [Fact]
    public void ContentRowsBecomeRewardsAndChests()
    {
        Tables.Use<RewardContentExcelEntity>(
            new() { rewardId = "gold", rewardType = RewardType.money, rewardQuantity = 100 },
            new() { rewardId = "chests", rewardType = RewardType.chest, chestType = "silver", rewardQuantity = 3 },
            new() { rewardId = "common", rewardType = RewardType.card, cardType = CardRarityType.normal, rewardQuantity = 4 },
            new() { rewardId = "locked", rewardType = RewardType.card, cardType = CardRarityType.legendary, rewardQuantity = 1 },
            new() { rewardId = "photo", rewardType = RewardType.profilePhoto, stringParam = "no number", rewardQuantity = 1 });
        Tables.Use(new MissionRewardExcelEntity { id = "all", contentList = ["gold", "chests", "unknown", "common", "locked", "photo"] });

        Assert.True(MissionRewardFunction.GetFromRewardID(player, "all", out var rewards, out var chests));
        // Rows that give nothing here are skipped without failing the whole: the unknown id, the
        // legendary card and the photo whose parameter is not a number. The chests come out
        // separately.
        Assert.Equal([(FinalRewardType.Money, 100), (FinalRewardType.SpecificCard, 4)], rewards.rewards.Select(reward => (reward.rewardType, reward.quantity)));
        Assert.Equal(CardRarityType.normal, BaseCardExcelManager.Instance.GetRarityById(rewards.rewards[1].intParam));
        // A quantity of 3 becomes three chests of one each, at arena level 1 for this new player.
        Assert.Equal([1, 1, 1], chests.Select(chest => chest.chestBaseData.ArenaLv));

        Assert.True(MissionRewardFunction.GetFromMission(player, new() { rewardId = "all", rewardArenaLv = 5 }, out _, out chests));
        // By way of a mission the same row gives a single chest, and its level comes from the
        // mission's rewardArenaLv.
        Assert.Equal(5, Assert.Single(chests).chestBaseData.ArenaLv);
        // Asked for alone, an unknown row is a failure, although a list merely skips it.
        Assert.False(MissionRewardFunction.GetFromRewardContentID(player, "unknown", out _, out _));
    }

    /// <summary>
    /// Without a win each of the 3 tickets pays 20, together 60. One winning ticket pays its 500
    /// and the consolation for the others is dropped.
    /// </summary>
    [Theory]
    [InlineData(false, FinalRewardType.Money, 60)]
    [InlineData(true, FinalRewardType.Diamond, 500)]
    public void TheLotteryPaysTheWinOrElseAConsolationPerTicket(bool isWin, FinalRewardType type, int quantity)
    {
        var prize = MissionRewardFunction.GenerateRewardsByLottery(
            player, [new(), new() { isWin = isWin, rewardAmount = 500 }, new()], new() { ConsolationPrize = 20 }).rewards.Single();
        Assert.Equal((type, quantity), (prize.rewardType, prize.quantity));
    }

    [Fact]
    public void HugeSumsSaturateAndDifferentPhotosAreNotMerged()
    {
        // Plain int addition would wrap 2 * int.MaxValue to -2. The type is left at its default,
        // which is booked as money.
        SingleFinalRewardData gold = new() { quantity = int.MaxValue };
        new ApplyFinalRewardGOP([gold, gold]).execute(player);
        Assert.Equal(int.MaxValue, player.playerDBEntity!.AccountMoney);

        // Photos are told apart by intParam, so only the second 3 is merged away.
        var photos = new FinalRewardData { rewards =
            [.. ((int[])[3, 4, 3]).Select(id => new SingleFinalRewardData { rewardType = FinalRewardType.ProfilePhoto, intParam = id })] };
        photos.CompressRewardList();
        Assert.Equal([3, 4], photos.rewards.Select(photo => photo.intParam));
    }
}
