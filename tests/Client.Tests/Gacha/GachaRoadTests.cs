/*
 * Drives the reveal of drawn cards through a headless client. One test opens the reveal popup
 * directly with rewards rolled on the client, and the other goes from the shop through the
 * purchase to the reveal by clicks and the back key. Each test has its own TestGame and a veteran
 * player, and the waits between inputs let the interface settle before the next one.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class GachaRoadTests
{
    [Fact]
    public void AClickDuringTheRevealGoesOnInsteadOfExplainingAnItem()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.Veteran);
        // Nobody has bought these draws.
        game.NotCompared.Add(nameof(PlayerData.playerCard));
        const string Machine = "PartyCards";
        const int Draws = 10;
        ann.Do(() => GetGachaRewardPopup.Open(new() { [Machine] = GachaSystem.Instance.GetRewardsByGachaIDAndNum(Machine, Draws, ann.Data) }, ann.Data));
        var reveal = ann.Host.Find<GetGachaRewardPopup>();
        ann.Host.Wait(0.3);
        ann.Do(reveal.Onclick_Btn);
        // Shown() searches the popup afresh at each poll, so the wait ends once a card view exists
        // below it.
        ann.Host.WaitUntil(() => Shown().Count > 0, "the first card is shown");

        var place = ann.Read(() => ScreenPoints.FromWorld(Shown()[0].Transform.Position, OverlapUIManager.Instance.myCanvas.Camera));
        // One click per draw lands where the first card stood. If a card took such a click, its
        // info panel would cover the reveal and the check of the top panel would fail.
        for (var click = 0; click < Draws; click++) ann.Host.Click(place);

        Assert.True(reveal.btn_OK.Active);
        Assert.Equal(nameof(GetGachaRewardPopup), ann.Read(OverlapUIManager.Instance.GetTopUI));
        // The last of equal cards shows what the player now has.
        foreach (var copies in Shown().FindAll(static card => !card.face.IsCharacter).GroupBy(static card => card.face.Reward.intParam))
            Assert.StartsWith($"{ann.Data.playerCard![copies.Key].CardPiece}/", copies.Last().progressBar.pieceText.Content);

        // GroupBy keeps the order of this list within each group, which is why Last() above finds
        // the last of equal cards.
        List<GetReward_FinalSingle_Pre> Shown() => reveal.Object.GetComponentsInChildren<GetReward_FinalSingle_Pre>();
    }

    [Fact]
    public void APlayerReadsTheChancesBuysADrawAndRevealsIt()
    {
        using var game = new TestGame();
        var ann = game.LogIn(AccountStage.Veteran);
        var pieces = Pieces();
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<ShopPanel>());
        var shop = ann.WaitFor<ShopPanel>();
        ann.Do(() => shop.GoToPivot_ByKey("MultiplayerGacha"));
        ann.Host.Wait(0.5);
        var slot = $"PartyGacha_{ann.Data.GetShopByShopId("PartyGacha")!.slotTable.Keys.First()}";

        ann.Host.Click(slot);
        var offer = ann.WaitFor<BuyingGachaInfoPanel>();
        ann.Host.Click(offer.Object.GetComponentInChildren<GachaItemInfo_PrefabSetting>()!.Object);
        var hero = ann.WaitFor<CharCardInfoPanel>();
        ann.Host.Wait(0.5);
        // The button looks out beside the hero, and whoever goes on clicking there buys nothing.
        ann.Host.KeepClicking(HeadlessHost.MiddleOf(offer.confirmButton) + ann.Host.At(100, 0), 4);
        // The clicks beside the hero must close the hero panel and stop there, with the offer
        // still on top and unconfirmed.
        Assert.Equal((false, nameof(BuyingGachaInfoPanel)), (hero.IsOpen, ann.Read(OverlapUIManager.Instance.GetTopUI)));
        ann.Host.Wait(0.5);
        ann.Host.Click(offer.confirmButton);
        var reveal = ann.WaitFor<GetGachaRewardPopup>();
        // This press comes while the reveal is running and must not close it. Only the press after
        // btn_OK has become active leads back to the shop.
        ann.Host.PressBack();
        ann.Host.Wait(0.3);
        ann.Host.Click(ann.Host.At(960, 540));
        ann.WaitFor(() => reveal.btn_OK.Active, "the reveal is over");
        ann.Host.PressBack();
        ann.Host.Wait(0.5);
        Assert.Equal(nameof(ShopPanel), ann.Read(OverlapUIManager.Instance.GetTopUI));

        ann.Host.Click("PartyGacha_2/BuyNow");
        ann.Host.Wait(0.5);
        // The first draw has left 2 tickets, too few for slot 2, so a message appears. The next
        // draw then takes one, which leaves the 1 checked after the restart.
        ann.Host.FindText($"Party Ticket: this costs {ann.Data.GetShopByShopId("PartyGacha")!.slotTable[2].priceQuantity}, and you have 2.");
        ann.Host.Click($"{slot}/BuyNow");
        ann.Host.Click(ann.WaitFor<GetGachaRewardPopup>().btn_Skip);
        ann.Host.Wait(0.5);
        Assert.True(reveal.btn_OK.Active);

        // The restart compares the client's cards with the server's.
        game.Restart();
        Assert.Equal(1, ann.Data.playerItems["MultiPVPTicket"].itemNum);
        // Two draws give at least one piece each and at most the largest row twice: with a largest
        // quantity of 5, the gain would lie between 2 and 10.
        var most = GachaItemExcelManager.Instance.GetList().Where(static row => row.GachaID == "PartyCards").Max(static row => row.quantity);
        Assert.InRange(Pieces() - pieces, 2, 2 * most);

        int Pieces() => ann.Data.playerCard!.Values.Sum(static card => card.CardPiece);
    }
}
