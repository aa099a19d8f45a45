/*
 * Checks what players see when an operation fails or a short message is shown. Shortages of
 * currency or tickets open a confirm popup with a button to the shop, while other results become a
 * toast that closes by itself. The tests share the manager and host of InterfaceFixture, and
 * Settle lets running movements end before the next check.
 */
namespace ZarnGame;

public sealed class ErrorMessageTests : InterfaceFixture
{
    [Theory]
    [InlineData(GameOPResultCode.ShopItemPayment_NotEnoughMoney, "Not enough coins", "To the shop")]
    [InlineData(GameOPResultCode.LevelUpCardErrorNoMoney, "Not enough coins", "To the shop")]
    [InlineData(GameOPResultCode.LevelUpCardErrorNoSoul, "Not enough souls", "To the shop")]
    [InlineData(GameOPResultCode.NotEnoughDiamondError, "Not enough diamonds", "To the shop")]
    [InlineData(GameOPResultCode.ShopItemPayment_NotEnoughGachaTicket, "No tickets left", "Get tickets")]
    public void WhoLacksSomethingIsLedToTheShop(GameOPResultCode result, string title, string button)
    {
        Manager.ShowErrorMessage(result);
        Settle();
        Assert.Equal(nameof(ConfrimAndClosePopup), Manager.GetTopUI());
        Host.FindText(title);
        Host.FindText(button);
    }

    [Fact]
    public void OtherResultsAreAToastAboveThePopupsAndANewOneTakesItsPlace()
    {
        // Puts the popup at canvas order 70, so the 80 expected of the toast below means that it
        // lies above.
        StaticDataGetter.Templates.AddText(nameof(PopupA), "<PopupA order=\"70\"/>");
        Manager.PopupDirectly<PopupA>();
        Manager.ShowErrorMessage(GameOPResultCode.NotEnoughCardError, 1);
        Host.Wait(0.8);
        Manager.ShowLifeTimeMessage("Another one", 1);
        // The first message is now 1.6 seconds old and the second 0.8. The toast still shows, so
        // the second has a full time of its own instead of the rest of the first's.
        Host.Wait(0.8);

        var toast = Host.Find<LifeTimeMessagePanel>();
        Assert.Equal(("Another one", true, 80), (toast.messageText.Content, toast.IsShow, toast.getNowCanvasOrder()));
        Settle();
        Assert.False(toast.IsShow);
    }

    [Theory]
    [InlineData("This player has asked you already. Look at your invitations.", 3)]
    [InlineData("這位玩家已經邀請過你了，請看看你的邀請。", 2.7)]
    public void ALongToastStaysUntilItCanBeRead(string message, double seconds)
    {
        // One second is asked for, but the first message still shows after 3 seconds and is gone
        // by 4: a long text stretches its time. The Chinese one has far fewer characters and still
        // gets more than 2.7.
        Manager.ShowLifeTimeMessage(message, 1);
        Host.Wait(seconds);
        var toast = Host.Find<LifeTimeMessagePanel>();
        Assert.True(toast.IsShow);
        Host.Wait(1);
        Assert.False(toast.IsShow);
    }

    [Fact]
    public void WhatOneCallerWantedDoesNotHappenToTheNext()
    {
        var done = 0;
        // This callback is left unused by the cancel, and confirming the next opening must not run
        // it.
        Manager.PopupDirectly<ConfrimAndClosePopup>()!.SetCallback_Confirm(() => done++);
        Settle();
        Manager.GetPopup<ConfrimAndClosePopup>().OnClick_Cancel();
        Settle();
        Manager.PopupDirectly<ConfrimAndClosePopup>();
        Settle();
        Manager.GetPopup<ConfrimAndClosePopup>().OnClick_Confirm();
        Assert.Equal(0, done);
    }
}
