/*
 * Tests how a throw on the reward map spends a chest and pays its reward, through a test server
 * and one logged-in client, both created anew for each test. Give puts a chest straight into the
 * account on the server, Move builds the request that plays it, and Holding reads the balance that
 * a reward should raise. The tests compare the account before and after a request, or expect a
 * certain refusal code. Dispose shuts the server down after each test.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class RewardMapRequestTests : IDisposable
{
    private readonly TestServer server = new();
    private readonly TestClient ann;

    public RewardMapRequestTests() => ann = server.LogIn();

    public void Dispose() => server.Dispose();

    /// <summary>A new account's arena has common cards only, so this also pays rarities that its chests can't give.</summary>
    [Fact]
    public void EveryThrowPaysWhatTheSlotAtItsEndShows()
    {
        // Bounds the loop when a wanted rarity never comes up, so that the asserts below fail
        // instead of the test running forever.
        const int MostVisits = 1000;
        var map = server.Run(static () => MapLoader.Instance.LoadMap("RewardMap", null)!);
        map.init();
        HashSet<int> throws = [];
        HashSet<CardRarityType> rarities = [], wanted = [CardRarityType.rare, CardRarityType.character];
        for (var visit = 0; visit < MostVisits && !(throws.Count >= 6 && rarities.IsSupersetOf(wanted)); visit++)
        {
            var chest = Give();
            var before = ann.Data;
            var answer = ann.Ask<PlayerRewardMapMoveResponse>(Move(chest));
            var after = ann.Data;

            // The total is a running sum over all throws, so the end slot is found by walking that
            // many steps from the start. With a total of 10 and a throw of 4, the walk is 14
            // steps.
            var total = after.playerDBEntity!.rewardMapTotalStep;
            Assert.Equal(before.playerDBEntity!.rewardMapTotalStep + answer.thisTimeStep, total);
            var slot = (MapSlotEffect_RewardMapBase)RewardMapRing.Walk(map, map.startPoints[0], total, out _).SlotEffect!;
            var reward = Assert.Single(answer.directRewards!.rewards);
            var rarity = server.Run(() => BaseCardExcelManager.Instance.GetDataByID(reward.intParam)?.rarityType ?? CardRarityType.None);
            // For a reward other than a specific card the rarity compared is the default, so such
            // a slot must not name a rarity either.
            Assert.Equal((slot.rewardType, slot.cardRarityType), (reward.rewardType, slot.rewardType == FinalRewardType.SpecificCard ? rarity : default));
            Assert.Equal(slot.quantity, Holding(after, reward) - Holding(before, reward));
            throws.Add(answer.thisTimeStep);
            rarities.Add(slot.cardRarityType);
            // Without this the account would gain one more chest with each visit.
            ann.Change(data => data.playerChest!.Remove(chest));
        }
        Assert.Equal([1, 2, 3, 4, 5, 6], throws.Order());
        Assert.Superset(wanted, rarities);
    }

    [Fact]
    public void OnlyAnOwnUnplayedChestOfTheCycleHasAThrow()
    {
        int played = Give(), special = Give(EChestObtainFromType.Special), fresh = Give();
        var others = server.LogIn(AccountStage.WeekOld).Data.playerChest!.Keys.First();
        ann.Do(Move(played));
        // After the restart the refusal of the played chest has to come from stored data.
        server.Restart();
        ann.Reconnect();

        (PlayerRewardMapMoveRequest Request, GameOPResultCode Code)[] cases =
        [
            (Move(played), RewardMap_ChestHasPlayedRewardMap),
            (Move(special), RewardMap_ChestTypeCanNotPlayRewardMap),
            (Move(others), RewardMap_NoSuchChestError),
            (Move(int.MinValue), RewardMap_NoSuchChestError),
            (Move(played, token: ""), RewardMap_ChestHasPlayedRewardMap),
            (Move(fresh, adKey: 77), ADToken_NotFound),
        ];
        Assert.All(cases, entry => Assert.Equal(entry.Code, ann.Refusal(entry.Request)));
        // This chest was refused just before for its ad key, so its success shows that a refusal
        // doesn't use a chest up.
        ann.Do(Move(fresh));
    }

    [Fact]
    public void ThePlaysOfADayComeBackOnTheNext()
    {
        ann.Do(Move(Give()));
        // Read after one play, so one play on the next day must lead to the same number again.
        int left = ann.Player.remainTimesToUseRewardMapToday, chest = Give();
        ann.Change(static data => data.playerDBEntity!.remainTimesToUseRewardMapToday = 0);
        Assert.Equal(ADToken_PlayMap_TimeLimitError, ann.Refusal(Move(chest)));

        server.MoveDate(TimeSpan.FromDays(1));
        ann.Do(Move(chest));
        Assert.Equal(left, ann.Player.remainTimesToUseRewardMapToday);
    }

    private static PlayerRewardMapMoveRequest Move(int chestKey, string? token = null, int adKey = AdRules.NoAdKey) =>
        new(EAdHandleResultType.Success_NoAdButStillSuccess, token, adKey, chestKey, isRewarded: true);

    /// <summary>
    /// Pieces are counted per card, with the reward's parameter as the card id.
    /// </summary>
    private static int Holding(PlayerData data, SingleFinalRewardData reward) => reward.rewardType switch
    {
        FinalRewardType.Money => data.playerDBEntity!.AccountMoney,
        FinalRewardType.Diamond => data.playerDBEntity!.AccountDiamond,
        _ => data.GetCurrentCardPiece(reward.intParam),
    };

    private int Give(EChestObtainFromType source = EChestObtainFromType.FromCycle) => server.Run(() =>
    {
        // Works on the server's own account, so the chest and its changed source are there for the
        // next request.
        var account = server.Server.Accounts[ann.Key];
        var chest = server.Get<ChestTable>().Give(account, ChestRewardFunction.RollCurrentChestOfCycle(account.Data));
        chest.obtainFromType = source;
        return chest.Key;
    });
}
