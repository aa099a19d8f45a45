namespace ZarnGame;

public sealed class ErrorMessageTests : InterfaceFixture
{
    [Theory]
    [InlineData(GameOPResultCode.ShopItemPayment_NotEnoughMoney, "Not enough coins", "To the shop")]
    [InlineData(GameOPResultCode.LevelUpCardErrorNoMoney, "Not enough coins", "To the shop")]
    [InlineData(GameOPResultCode.LevelUpCardErrorNoSoul, "Not enough souls", "To the shop")]
    [InlineData(GameOPResultCode.NotEnoughDiamondError, "Not enough diamonds", "To the shop")]
    [InlineData(GameOPResultCode.ShopItemPayment_NotEnoughGachaTicket, "No tickets left", "Get tickets")]
    public void Who_lacks_something_is_led_to_the_shop(GameOPResultCode result, string title, string button)
    {
        Manager.ShowErrorMessage(result);
        Settle();
        Assert.Equal(nameof(ConfrimAndClosePopup), Manager.GetTopUI());
        Host.FindText(title);
        Host.FindText(button);
    }

    [Fact]
    public void Other_results_are_a_toast_above_the_popups_and_a_new_one_takes_its_place()
    {
        StaticDataGetter.Templates.AddText(nameof(PopupA), "<PopupA order=\"70\"/>");
        Manager.PopupDirectly<PopupA>();
        Manager.ShowErrorMessage(GameOPResultCode.NotEnoughCardError, 1);
        Host.Wait(0.8);
        Manager.ShowLifeTimeMessage("Another one", 1);
        Host.Wait(0.8);

        var toast = Host.Find<LifeTimeMessagePanel>();
        Assert.Equal(("Another one", true, 80), (toast.messageText.Content, toast.IsShow, toast.getNowCanvasOrder()));
        Settle();
        Assert.False(toast.IsShow);
    }

    [Fact]
    public void What_one_caller_wanted_does_not_happen_to_the_next()
    {
        var done = 0;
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
