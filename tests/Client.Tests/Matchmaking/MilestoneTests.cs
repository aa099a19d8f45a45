/*
 * Buys a milestone package as a player would and collects from it through the popup's buttons. A
 * first player, who lacks the chain, is refused; a second gets the chain's record planted in the
 * data before the popup opens. The outcome is compared after a restart of the game, with the
 * reward amount taken from the game's own tables.
 */
using Morvia.Game.Entity;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class MilestoneTests
{
    private const EMissionChainType Chain = EMissionChainType.HighestEloReward;

    [Fact]
    public void ReachedMilestonesOfABoughtPackageAreCollectedOnceAndInOrder()
    {
        using var game = new TestGame();
        var other = game.Server.LogIn(AccountStage.Veteran);
        Assert.Equal(GameOPResultCode.NoSuchMissionChainError, other.Refusal(new ReceiveMissionChainRewardRequest(Chain)));

        var ann = game.LogIn();
        ann.Change(static data =>
        {
            data.playerDBEntity!.HighestELO = 150;
            (data.missionChain ??= [])[Chain] = new PlayerMissionChainDBEntity { MissionChain_type = Chain };
        });
        var (diamonds, hints) = (ann.Data.playerDBEntity!.AccountDiamond, 0);
        ann.Do(() =>
        {
            ShopSlotDBEntity slot = new() { itemList = [new() { rewardType = EShopItemType.MissionChain, itemName = $"{Chain}" }] };
            OverlapUIManager.Instance.GetPopup<HighestEloRewardPopup>().Init("300", slot, null, () => hints++);
            OverlapUIManager.Instance.PopupDirectly<HighestEloRewardPopup>();
        });
        var rows = ann.WaitFor<HighestEloRewardPopup>().Object.GetComponentsInChildren<ItemInHighestEloRewardPop>().ToList();
        // Row 1 is tried before its turn, then row 0, then row 1 again. The expected index of 1,
        // the single hint and the single first reward mean that the click on row 0 is the one that
        // pays.
        foreach (var row in (int[])[1, 0, 1])
        {
            ann.Host.Click(rows[row].Object.Find("Collect")!);
            ann.Host.Wait(1.5);
        }

        game.Restart();
        var reward = game.Server.AmountOf(RewardType.diamond, static () => [MissionChainExcelManager.Instance.GetListOfEntityByType(Chain)![0].RewardID]);
        Assert.Equal((1, 1, diamonds + reward), (hints, ann.Data.missionChain![Chain].NextReceiveProgressIndex, ann.Data.playerDBEntity!.AccountDiamond));
    }
}
