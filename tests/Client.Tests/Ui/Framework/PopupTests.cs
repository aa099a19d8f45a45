using Engine;

namespace ZarnGame;

public sealed class PopupTests : InterfaceFixture
{
    [Fact]
    public void A_queued_popup_comes_when_the_current_one_is_gone()
    {
        Add<FirstPopup>();
        Add<SecondPopup>();
        var first = Manager.Popup<FirstPopup>();
        var second = Manager.Popup<SecondPopup>();
        Settle();
        Assert.True(first.IsShow);
        Assert.False(second.IsShow);

        Manager.ClosePopup<FirstPopup>();
        Settle();

        Assert.False(first.IsShow);
        Assert.True(second.IsShow);
        Assert.Same(second, Manager.currentPopup);
    }

    public sealed class FirstPopup : UIPopupBase;

    public sealed class SecondPopup : UIPopupBase;
}
