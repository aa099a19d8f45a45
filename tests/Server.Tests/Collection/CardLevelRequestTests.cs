/*
 * Checks raising card levels and collecting the rewards for levels and for uses. Refusals are
 * driven by a table of named cases, each of which prepares the account, sends one request and
 * expects one code. The remaining tests cover the cost of several levels, the highest level
 * offered, and rewards that are granted only once. They work on a veteran account, and expected
 * costs are read from the same tables as the rules.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class CardLevelRequestTests : IDisposable
{
    private const int Missile = 2;
    private const int Zephine = 1011;
    private const int NotOwned = 1312;

    /// <summary>
    /// Maps a case name to a change of the account, the request and the expected code. The test
    /// receives only the name, which keeps the cases apart in the test runner. The "short" cases
    /// leave exactly one unit less than the cost, so they fail at the limit itself. The extreme
    /// level counts must end in an ordinary refusal, although adding int.MaxValue to a level would
    /// overflow an int. The preparations call CostOf only when they run, not when the table is
    /// built.
    /// </summary>
    private static readonly Dictionary<string, (Action<PlayerData> Prepare, RequestBase Request, GameOPResultCode Reason)> Refusals = new()
    {
        ["a card that the player lacks"] = (Nothing, new LevelUpCardRequest(NotOwned, 1), CantFindCardError),
        ["no levels"] = (Nothing, new LevelUpCardRequest(Missile, 0), NowCardLevelLagerThanDesrieLv),
        ["levels down"] = (Nothing, new LevelUpCardRequest(Missile, int.MinValue), NowCardLevelLagerThanDesrieLv),
        ["endless levels"] = (Nothing, new LevelUpCardRequest(Missile, int.MaxValue), LevelUpCardErrorMaxLv),
        ["a piece short"] = (
            static data => data.playerCard![Missile].CardPiece = CostOf(Missile, 2).Pieces - 1,
            new LevelUpCardRequest(Missile, 2), LevelUpCardErrorNoPiece),
        ["a coin short"] = (
            static data => data.playerDBEntity!.AccountMoney = CostOf(Missile, 2).Coins - 1,
            new LevelUpCardRequest(Missile, 2), LevelUpCardErrorNoMoney),
        ["a soul short"] = (
            static data => data.playerDBEntity!.AccountSoul = CostOf(Zephine, 1).Souls - 1,
            new LevelUpCardRequest(Zephine, 1), LevelUpCardErrorNoSoul),
        ["a hero above the account"] = (data => data.playerDBEntity!.AccountLevel = 2, new LevelUpCardRequest(Zephine, 2), LevelUpCardErrorAccountLvNotEnough),
        ["the level reward of a missing hero"] = (Nothing, new ReceiveCardUnlockRewardRequest(NotOwned, 10), ReceiveCardUnlockReward_NoCardError),
        ["a level reward too early"] = (Nothing, new ReceiveCardUnlockRewardRequest(Zephine, 3), ReceiveCardUnlockReward_NotReachThatLevelError),
        ["a negative level"] = (Nothing, new ReceiveCardUnlockRewardRequest(Zephine, -3), ReceiveCardUnlockReward_CardHasNoDesireLevelError),
        ["a level without reward"] = (Nothing, new ReceiveCardUnlockRewardRequest(Zephine, 1), ReceiveCardUnlockReward_ThatLevelHasNoRewardError),
        ["the expert reward of a missing card"] = (Nothing, new ReceiveCardExpertPointRewardRequest(NotOwned, 10), ReceiveCardExpertPointReward_NoCardError),
        ["an expert reward too early"] = (Nothing, new ReceiveCardExpertPointRewardRequest(Zephine, 200), ReceiveCardExpertPointReward_NotUseEnoughError),
        ["uses between steps"] = (Nothing, new ReceiveCardExpertPointRewardRequest(Zephine, 11), ReceiveCardExpertPointReward_NotHaveThatUseTimeRewardError),
    };

    private readonly TestServer server = new();
    private readonly TestClient ann;

    public CardLevelRequestTests()
    {
        ann = server.LogIn(AccountStage.Veteran);
        // The refusals for a missing card depend on this removal, whatever the veteran's
        // collection holds.
        ann.Change(data => data.playerCard!.Remove(NotOwned));
    }

    public static TheoryData<string> RefusalNames => [.. Refusals.Keys];

    public void Dispose() => server.Dispose();

    [Theory]
    [MemberData(nameof(RefusalNames))]
    public void ARefusalNamesItsReasonAndChangesNothing(string name)
    {
        var (prepare, request, reason) = Refusals[name];
        ann.Change(prepare);
        // Taken after the preparation, so that the comparison covers only what the request did.
        // The written form holds the stored data as a whole, so a partial payment or a stray mark
        // would show up too.
        var before = StoredForm.Write(ann.Data);

        Assert.Equal(reason, ann.Refusal(request));
        Assert.Equal(before, StoredForm.Write(ann.Data));
    }

    [Fact]
    public void SeveralLevelsCostTheSumOfTheirStepsAndTheirExperienceRaisesTheAccount()
    {
        // CostOf counts from level 1, so the card has to be at level 1 here for the sum to fit.
        var cost = server.Run(static () => CostOf(Missile, 3));
        ann.Change(data =>
        {
            // One piece and one coin more than the cost must be left over, which tells an exact
            // payment from one that empties the balance.
            data.playerCard![Missile].CardPiece = cost.Pieces + 1;
            data.playerDBEntity!.AccountMoney = cost.Coins + 1;
            data.playerDBEntity.AccountLevel = 1;
            data.playerDBEntity.AccountExp = 0;
        });

        ann.Do(new LevelUpCardRequest(Missile, 3));

        var card = ann.Data.playerCard![Missile];
        Assert.Equal((4, 1, 1), (card.CardLevel, card.CardPiece, ann.Player.AccountMoney));
        // The account began at level 1 without experience. The three steps together lift it to
        // level 2 and leave 10 points towards the next one.
        Assert.Equal((2, 10), (ann.Player.AccountLevel, ann.Player.AccountExp));
    }

    [Fact]
    public void TheLevelThatTheScreensOfferIsTheHighestThatTheRuleAccepts()
    {
        // Grants 900 of each card in the table, so the comparison below runs over the whole set of
        // cards and not just over the veteran's.
        ann.Change(data => new ApplyFinalRewardGOP(BaseCardExcelManager.Instance.GetList().ConvertAll(row =>
            new SingleFinalRewardData { rewardType = FinalRewardType.SpecificCard, intParam = row.id, quantity = 900 })).execute(data));
        var data = ann.Data;
        // These balances bound how far a card can rise. They must still allow one level for each
        // card, because a request for zero levels is refused.
        data.playerDBEntity!.AccountMoney = 3000;
        data.playerDBEntity.AccountSoul = 100;
        data.playerDBEntity.AccountLevel = 12;

        server.Run(() => Assert.All(data.playerCard!.Values, card =>
        {
            // Both sides of the limit are tried. If a card at level 3 may rise to 7, levels is 4,
            // so the check must accept 4 and refuse 5. A screen that offered too much or too
            // little would fail one of the two.
            var levels = card.ReturnHighestLvToLevel(data.playerDBEntity) - card.CardLevel;
            Assert.Equal(Success, new LevelUpCardGOP(card.CardID, levels).check(data));
            Assert.NotEqual(Success, new LevelUpCardGOP(card.CardID, levels + 1).check(data));
        }));
    }

    [Fact]
    public void EachRewardIsGrantedOnceAlsoAcrossARestart()
    {
        // Level 8 is enough for both level rewards that are collected below, at 3 and at 8.
        ann.Change(data => data.playerCard![Zephine].CardLevel = 8);
        var coins = ann.Player.AccountMoney;

        var emoji = ann.Ask<ReceiveCardUnlockRewardResponse>(new ReceiveCardUnlockRewardRequest(Zephine, 3)).Require();
        var chest = ann.Ask<ReceiveCardUnlockRewardResponse>(new ReceiveCardUnlockRewardRequest(Zephine, 8)).Require();
        ann.Do(new ReceiveCardExpertPointRewardRequest(Zephine, 10));
        // The refusals below now depend on what was stored about the collected rewards, not on
        // memory.
        server.Restart();
        ann.Reconnect();

        Assert.Null(emoji.chestRewards);
        Assert.True(ann.Data.hasEmojiByID("Zephine_Happy"));
        Assert.Equal(ReceiveCardUnlockReward_AlreadyReceiveError, ann.Refusal(new ReceiveCardUnlockRewardRequest(Zephine, 8)));
        Assert.Equal(ReceiveCardExpertPointReward_AlreadyReceiveError, ann.Refusal(new ReceiveCardExpertPointRewardRequest(Zephine, 10)));
        // The expected amount comes from the reward table. As the balance grew by exactly this
        // much, the level rewards added no coins and the expert reward was paid once.
        var reward = server.AmountOf(RewardType.money, static () => [CardExpertPointExcelManager.Instance.GetSingleDataByIdAndUseTime(Zephine, 10)!.rewardID]);
        Assert.Equal(coins + reward, ann.Player.AccountMoney);
        // The chest for level 8 can be opened right away, without a countdown.
        ann.Do(new OpenChestRequest(Assert.Single(chest.chestRewards!).Key));
    }

    private static void Nothing(PlayerData data) { }

    /// <summary>What the rows ask for so many levels, from the first on.</summary>
    private static (int Pieces, int Coins, int Souls) CostOf(int card, int levels)
    {
        var rarity = BaseCardExcelManager.Instance.GetDataByID(card)!.rarityType;
        // A row holds the price of reaching its level, so level 1 has no price. For 2 levels the
        // rows with lv 2 and 3 are added up, for 3 levels those with lv 2 to 4.
        var steps = CardLevelUpExcelManager.Instance.GetList().FindAll(row => row.rarityType == rarity && row.lv > 1 && row.lv <= 1 + levels);
        return (steps.Sum(static step => step.requireCardPiece), steps.Sum(static step => step.requireMoney), steps.Sum(static step => step.requireSoul));
    }
}
