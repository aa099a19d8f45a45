/*
 * Checks that a quick second click on the use button doesn't spend the item that takes the place
 * of a used-up one. The bag gets two boosts, one piece of each, so the first use already empties
 * its entry.
 */
using Engine;

namespace ZarnGame;

public sealed class BackPackTests
{
    [Fact]
    public void ADoubleClickUsesOneItemAndNeverTheNextInTheBag()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.WeekOld);
        foreach (var item in (string[])["GoldBoostDay", "HeroBoostHour"])
        {
            ann.Change(data => data.playerItems[item] = new() { PlayerKey = ann.Key, ItemID = item, itemNum = 1 });
        }

        ann.Do(static () => OverlapUIManager.Instance.PopupDirectly<BackPackPopup>());
        ann.Host.Wait(1);
        var bag = ann.Host.Find<BackPackPopup>();
        ann.Host.Click(bag.Object.GetComponentsInChildren<BackPackGrid>().Single(static cell => cell.excel.ID == "GoldBoostDay").Object);
        ann.Host.Click(bag.btn_use.Object);
        // The second click follows after 0.2 seconds and must do nothing; after a further full
        // second the same button works again.
        ann.Host.Wait(0.2);
        ann.Host.Click(bag.btn_use.Object);
        ann.Host.WaitUntilQuiet();
        Assert.Equal((0, 1), (ann.Stored.playerItems["GoldBoostDay"].itemNum, ann.Stored.playerItems["HeroBoostHour"].itemNum));

        ann.Host.Wait(1);
        ann.Host.Click(bag.btn_use.Object);
        ann.Host.WaitUntilQuiet();
        Assert.Equal(0, ann.Stored.playerItems["HeroBoostHour"].itemNum);
    }
}
