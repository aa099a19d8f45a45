/*
 * Checks the price of a card level-up and the conversion of a hero's level into the level of
 * another rarity. Both tests first replace the tables they need through Tables.Use, then call the
 * rule itself. The level-up runs once without and once with a subscription on the same player, so
 * check must leave that player unchanged.
 */
namespace ZarnGame;

public class LevelUpRuleTests
{
    [Fact]
    public void TheDiscountTruncatesCoinsAndSoulsAndLeavesPiecesAndExperience()
    {
        Tables.Use(new BaseCardExcelEntity { id = 7, rarityType = CardRarityType.rare });
        // The row of level 4 holds the cost of going from 3 to 4.
        Tables.Use(new CardLevelUpExcelEntity
        {
            rarityType = CardRarityType.rare, lv = 4, requireCardPiece = 20, requireMoney = 1001, requireSoul = 7, acquireExp = 10,
        });
        Tables.Use(new PaymentExcelEntity { paymentId = "month", paymentType = EPaymentType.Subscription });
        Tables.Use(new SubscriptionMainExcelEntity { subscriptionId = "month", enableFunctions = ["DiscountForLevelUpCard"] });
        Tables.Use(new SubscriptionDetailExcelEntity());
        // Exactly the reduced price: a fifth off 1001 and 7 gives 800.8 and 5.6, cut to 800 and 5.
        // Rounding up would make the purchase fail.
        var player = new PlayerData { playerDBEntity = new() { AccountMoney = 800, AccountSoul = 5 } };
        player.playerCard![7] = new CardDBEntity { CardID = 7, CardLevel = 3, CardPiece = 20 };
        var levelUp = new LevelUpCardGOP(7, 1);
        Assert.Equal(GameOPResultCode.LevelUpCardErrorNoMoney, levelUp.check(player));

        var now = TimeControl.GetNowTime();
        player.subscriptionContainer!.AddOneSubscription(
            new() { paymentId = "month", OrderId = "A", StartTime = now.AddDays(-1), expireTime = now.AddDays(1) });

        Assert.Equal(GameOPResultCode.Success, levelUp.execute(player));
        // The _ori sum keeps the price before the discount.
        Assert.Equal((1001, 10), (levelUp.cumulatedRequireMoney_ori, levelUp.totalAccquireEXP));
        Assert.Equal((0, 0, 0), (player.playerDBEntity.AccountMoney, player.playerDBEntity.AccountSoul, player.playerCard[7].CardPiece));
    }

    [Theory]
    [InlineData(3, 4)]
    [InlineData(9, 2)]
    public void AHerosLevelBecomesTheFirstOfTheNearestLevelsOrTheLowestWithoutARow(int heroLevel, int rareLevel)
    {
        // Hero level 3 has strength 30, and both rare rows are 5 away, so the first one, level 4,
        // wins. Hero level 9 has no row and gets the lowest rare level, 2.
        Tables.Use(Row(1, CardRarityType.character, 3, 30), Row(2, CardRarityType.rare, 4, 35), Row(3, CardRarityType.rare, 2, 25));

        Assert.Equal(rareLevel, new CardLevelTransformationManager().GetResourceLevel(CardRarityType.rare, heroLevel));

        static CardLevelTransExcelEntity Row(int id, CardRarityType rarity, int level, float strength) =>
            new() { id = id, rarityType = rarity, lv = level, strength = strength };
    }
}
